import { CmsScreenWithHeader } from 'content/frames';
import { Pod } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { Section } from 'design/press';
import { IconText } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useHubPage } from '../../network/provider';
import { WifiPackUpgradeTile } from '../../network/views';
import { DeviceSegments } from './DeviceSegments';
import { NetworkEquipment } from './NetworkEquipment';
import { useTrackDevicesHome } from './useTrackDevicesHome';

/** Also the key of the content pod with the page's text. */
const pageKey = ScreenNames.CORV_DEVICES_HOME_SCREEN;

/** Lists the hub, its pods and all devices. */
export function DevicesHomeScreen() {
  const { hub, frame, refresh } = useHubPage({ isInTab: true });
  const { hasWifiPack } = useCorvane();
  useTrackDevicesHome();

  return (
    <CmsScreenWithHeader {...frame} cmsKey={pageKey} goBack onRefreshPull={refresh}>
      <Pod podKey={pageKey} analyticsName={sections.networkHubs}>
        <NetworkEquipment />
      </Pod>
      {!hasWifiPack && (
        <Section name={sections.wifiPackUpsell}>
          <WifiPackUpgradeTile />
        </Section>
      )}
      {hub?.isOffline ? (
        <Pod podKey={pageKey}>
          {({ getText }) => <IconText text={getText().disclaimer} iconSize={18} />}
        </Pod>
      ) : (
        <Pod podKey=".devicesSegment" analyticsName={sections.devicesSegment}>
          <DeviceSegments />
        </Pod>
      )}
    </CmsScreenWithHeader>
  );
}
