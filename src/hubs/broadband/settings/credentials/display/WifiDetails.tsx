import { PodButton } from 'content/buttons';
import { PodText, usePodContext } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { IconCTA } from 'design/buttons';
import { ExternalLink, Pencil } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { InfoTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import { View } from 'react-native';
import { useCorvNavigation } from '../../../network/opening';
import { ShareWifiModal } from '../share/ShareWifiModal';
import { TextDisplay } from './TextDisplay';

/** Renders the Wi-Fi name and password, with buttons to copy, share and change them. */
export function WifiDetails({ ssid, password }: { ssid?: string; password?: string }) {
  const styles = useThemedStyles(createStyles);
  const { getCtaText, getSectionText } = usePodContext().helpers;
  const { navigate, push } = useCorvNavigation();
  const { changedWifiDetails } = useCorvane().userInteractions;
  const [isSharing, setIsSharing] = useState(false);

  const helpToReconnect = () =>
    push(ScreenNames.CORV_MODAL_NAVIGATOR, { screen: ScreenNames.CORV_CONNECT_MORE_DEVICES });

  return (
    <>
      <View style={styles.row}>
        <View style={styles.heading}>
          <PodText component="heading" type="body1" accessibilityRole="header" aria-level={2} />
        </View>
        <IconCTA
          icon={Pencil}
          state="iconPrimary"
          accessibilityLabel={getCtaText('.edit')}
          analyticsElement={elements.editWifiSettings}
          onPress={() => navigate(ScreenNames.CORV_MANAGE_WIFI_SCREEN)}
          style={styles.edit}
          testID="edit-wifi-settings-cta"
        />
      </View>
      <TextDisplay
        title={getSectionText('wifi-name').heading}
        value={ssid}
        enableCopyText
        analyticsElement={elements.ssidTextDisplay}
        testID="ssid-text-display"
      />
      <TextDisplay
        title={getSectionText('wifi-password').heading}
        value={password}
        secureTextEntry
        enableCopyText
        analyticsElement={elements.passwordTextDisplay}
        testID="password-text-display"
      />
      {changedWifiDetails && (
        <InfoTile
          text={getCtaText('.helpConnectingDevices')}
          iconSize={16}
          secondIcon={ExternalLink}
          onPress={helpToReconnect}
          testID="help-connecting-devices"
        />
      )}
      <View style={styles.share}>
        <PodButton
          ctaKey=".share"
          analyticsElement={elements.continue}
          onPress={() => setIsSharing(true)}
          testID="share-wifi-cta"
        />
        <ShareWifiModal displayModal={isSharing} setDisplayModal={setIsSharing} />
      </View>
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  heading: { flex: 1 },
  // Aligns the button with the copy buttons below it.
  edit: { marginVertical: -spacing.s, marginRight: spacing.xs, padding: spacing.sm },
  // Offsets the buttons' own margins.
  share: { marginHorizontal: -spacing.s },
}));
