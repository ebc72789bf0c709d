import { CmsPageVariant } from 'content/page';
import { Pod, PodText } from 'content/pod';
import { OverlayModal } from 'design/sheets/OverlayModal';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { Platform, ScrollView } from 'react-native';
import { useWifiCredentials } from '../useWifiCredentials';
import { ShareButton } from './ShareButton';
import { WifiCode } from './WifiCode';

type Props = { displayModal: boolean; setDisplayModal: (isDisplayed: boolean) => void };

const pageKey = ScreenNames.CORV_SHAREWIFI_MODAL;

/** Shares the Wi-Fi with a guest, by QR code or message. */
export function ShareWifiModal(sheet: Props) {
  const styles = useThemedStyles(createStyles);
  const credentials = useWifiCredentials();
  const { ssid = '', password = '' } = credentials.data ?? {};

  return (
    <CmsPageVariant cmsPageKey={pageKey} alwaysRender>
      {(page) => (
        <OverlayModal
          {...sheet}
          // Workaround: if an iPhone hides this sheet while the system's share sheet is above it, only
          // the share sheet closes. An invisible modal remains, and the app no longer reacts to touches.
          // Remove once React Native closes both.
          staysOnTop={Platform.OS === 'ios'}
          isLoading={page.isPending || credentials.isPending}
          testID="share-wifi-modal"
        >
          <Pod podKey={pageKey} analyticsName={sections.shareWifiDetails}>
            <ScrollView contentContainerStyle={styles.column}>
              {!!ssid && <WifiCode ssid={ssid} password={password} />}
              <PodText component="sub_heading" type="screenSubHeading" center />
              <Divider viewStyle={styles.divider} />
              <ShareButton ssid={ssid} password={password} />
            </ScrollView>
          </Pod>
        </OverlayModal>
      )}
    </CmsPageVariant>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { gap: spacing.ml, paddingHorizontal: spacing.m, paddingBottom: spacing.xl },
  // As wide as the button, which has margins of its own.
  divider: { marginHorizontal: spacing.s },
}));
