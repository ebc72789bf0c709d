import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { CtaImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { DisclosureCard } from 'design/cards';
import { themed, useThemedStyles } from 'design/theme';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { useCorvNavigation } from '../../network/opening';

const cards = [
  {
    ctaKey: 'portForwardingCta',
    opens: ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN,
    testID: 'advanced-wifi-setting-navigate-to-port-forwarding',
    analyticsElement: elements.portForwarding,
  },
  {
    ctaKey: 'DMZCta',
    opens: ScreenNames.CORV_DMZ_SCREEN,
    testID: 'advanced-wifi-setting-navigate-to-dmz',
    analyticsElement: elements.dmz,
  },
  {
    ctaKey: 'disableWifiCta',
    opens: ScreenNames.CORV_DISABLE_WIFI_SCREEN,
    testID: 'advanced-wifi-setting-navigate-to-disable-wifi',
    analyticsElement: elements.disableWifi,
  },
  {
    ctaKey: 'wifiSecurityCta',
    opens: ScreenNames.CORV_WIFI_SECURITY,
    testID: 'advanced-wifi-setting-navigate-to-wifi-security',
    analyticsElement: elements.wifiSecurityLevel,
  },
];

export function AdvancedWifiSettingScreen() {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useCorvNavigation();

  return (
    <CmsModal
      cmsKey={ScreenNames.CORV_ADVANCED_WIFI_SCREEN}
      trackedScreen={screens.advancedWifiSettings}
      testID="advanced-wifi-settings-screen"
    >
      <Pod podKey=".pod" analyticsName={sections.advancedWifiSettings} style={styles.menu}>
        <PodText component="sub_heading" type="body2" />
        {cards.map(({ ctaKey, opens, ...card }) => (
          <PodButton key={ctaKey} ctaKey={ctaKey}>
            {({ text = '' }) => (
              <View style={styles.card}>
                <DisclosureCard
                  {...card}
                  title={text}
                  titleType="screenSubHeading"
                  image={<CtaImage ctaKey={ctaKey} style={styles.picture} testID={ctaKey} />}
                  onPress={() => navigate(opens)}
                />
              </View>
            )}
          </PodButton>
        ))}
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  menu: { padding: spacing.l },
  card: { marginTop: spacing.m },
  picture: { width: 40, height: 40 },
}));
