import { useCorvane } from 'core/homeWifi/useCorvane';
import { useAppSelector } from 'core/store';
import { StylableSection } from 'design/press';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { useCorvNavigation } from '../../network/opening';
import { useCorvContext } from '../../network/provider';
import { GradientArrowUpCircle, GradientSettingsIcon, GradientTvGroup } from '../icons';
import { choosePrioritisationScreen, prioritisationFlow } from '../priority/prioritisationFlow';
import { HubNovaTile, type TileDescription } from './HubNovaTile';

function useTiles(): TileDescription[] {
  const { pageNav, modalNav } = useCorvNavigation();
  const { hub, awaitsWifiPack } = useCorvContext();
  const { hasWifiPack } = useCorvane();
  const log = useAppSelector(({ corvane }) => corvane.prioritisedDeviceLog);
  const priorityScreen = choosePrioritisationScreen({
    hasWifiPack,
    isPrioritising: !!hub?.prioritisedDevice,
    hasPrioritisedBefore: log.length > 0,
  });

  const tiles = [
    {
      textId: 'zuviz3.myDevicesTile',
      icon: GradientTvGroup,
      analyticsElement: elements.myDevices,
      onPress: () => pageNav({ screen: ScreenNames.CORV_DEVICES_HOME_SCREEN }),
    },
    {
      textId: 'zuviz3.wiFiSettingsTile',
      icon: GradientSettingsIcon,
      analyticsElement: elements.displayWifiSettings,
      onPress: () => modalNav({ screen: ScreenNames.CORV_DISPLAY_WIFI_SETTINGS_SCREEN }),
    },
    {
      textId: 'zuviz3.devicePriorityTile',
      icon: GradientArrowUpCircle,
      analyticsElement: elements.devicePrioritisation,
      onPress: () => modalNav(prioritisationFlow(priorityScreen)),
    },
  ];
  // Without the Wi-Fi pack, the last tile opens an offer of it.
  return awaitsWifiPack ? tiles.slice(0, -1) : tiles;
}

/** Renders the tiles that open the devices, the Wi-Fi settings and the device priority. */
export function HubNova() {
  const styles = useThemedStyles(createStyles);
  const { isFetching } = useCorvContext().corvQuery;
  const isStacked = useIsFontScaled('regular');
  const tiles = useTiles();

  return (
    <StylableSection name={sections.accountManagement} marginTopSize="l" showGutter>
      {/* Hidden while the hub is being fetched. The tiles keep their space, so the page stays still. */}
      <View
        aria-hidden={isFetching}
        style={[isStacked ? styles.column : styles.row, isFetching && styles.unseen]}
      >
        {tiles.map(({ onPress, ...tile }, index) => (
          <HubNovaTile
            key={tile.textId}
            {...tile}
            onPress={isFetching ? undefined : onPress}
            index={index}
            testID="hub-nova-tile"
          />
        ))}
      </View>
    </StylableSection>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.ssm },
  column: { gap: spacing.m },
  unseen: { opacity: 0 },
}));
