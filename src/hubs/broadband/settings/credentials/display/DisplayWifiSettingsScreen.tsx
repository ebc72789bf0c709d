import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { getLoadState } from 'core/loading/getLoadState';
import { DisclosureCard } from 'design/cards';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { useCorvNavigation } from '../../../network/opening';
import { selectHub, useWhichBroadbandHubQuery } from '../../../network/provider';
import { Settings } from '../../icons';
import { useWifiCredentials } from '../useWifiCredentials';
import { HubHeading } from './HubHeading';
import { WifiDetails } from './WifiDetails';

/** The start screen of the network settings. */
export function DisplayWifiSettingsScreen() {
  const styles = useThemedStyles(createStyles);
  const { colors } = useTheme();
  const { navigate } = useCorvNavigation();
  // The same query as on the Broadband tab, so its response is usually cached.
  const useHubQuery = useWhichBroadbandHubQuery();
  const hub = useHubQuery({}, { enabled: true, select: selectHub });
  const credentials = useWifiCredentials();
  // A refetch fails while the hub restarts, for example after a new password was saved. The customer
  // needs that password now, so it stays.
  const states = [hub, credentials].map(getLoadState);

  async function handlePullToRefresh() {
    await hub.refetch();
    await credentials.refetch();
  }

  return (
    <CmsModal
      cmsKey={ScreenRegistry.CORV_DISPLAY_WIFI_SETTINGS_SCREEN}
      isLoading={states.some(({ isLoading }) => isLoading)}
      isError={states.some(({ isError }) => isError)}
      error={states.find(({ isError }) => isError)?.error}
      retry={() => Promise.all([hub.refetch(), credentials.refetch()])}
      onRefreshPull={handlePullToRefresh}
      testID="display-wifi-settings-screen"
    >
      <Pod podKey=".pod" analyticsName={sections.wifiDetails} style={styles.column}>
        {({ getCtaText }) => (
          <>
            <HubHeading hub={hub.data} />
            <WifiDetails ssid={credentials.data?.ssid} password={credentials.data?.password} />
            <Divider color={colors.grey50} viewStyle={styles.divider} />
            <View>
              <DisclosureCard
                title={getCtaText('.advancedSettings')}
                icon={Settings}
                analyticsElement={elements.advancedSettings}
                onPress={() => navigate(ScreenNames.CORV_ADVANCED_WIFI_SCREEN)}
                testID="wifiLanding-navigate-to-advancedSettings"
              />
            </View>
          </>
        )}
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { gap: spacing.m, padding: spacing.l },
  divider: { marginBottom: spacing.s },
}));
