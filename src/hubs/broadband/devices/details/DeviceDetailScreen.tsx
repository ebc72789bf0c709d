import { CmsScreenWithHeader } from 'content/frames';
import { getScreenConfig, ScreenRegistry } from 'helpers/screens';
import { useLastWhileLeaving } from '../../network/opening/useLastWhileLeaving';
import { useHubPage } from '../../network/provider';
import { DeviceDetails } from './DeviceDetails';
import { DeviceMissing } from './DeviceMissing';

type Props = { route: { params?: { reference?: string } } };

export function DeviceDetailScreen({ route }: Props) {
  const { hub, frame, refresh } = useHubPage({ isInTab: true });
  const device = useLastWhileLeaving(hub?.findDeviceBy(route.params?.reference));
  const isMissing = !device && !frame.isLoading;
  const { cmsKey, analyticsKey } = getScreenConfig(
    device
      ? ScreenRegistry.CORV_DEVICE_DETAIL_SCREEN
      : ScreenRegistry.CORV_DEVICE_DETAIL_ERROR_SCREEN,
  );
  const ownName = {
    title: device?.displayName ?? '',
    isTitlePII: true,
    trackedScreen: analyticsKey,
  };

  return (
    <CmsScreenWithHeader
      {...frame}
      {...(!isMissing && ownName)}
      cmsKey={cmsKey}
      goBack
      onRefreshPull={refresh}
    >
      {hub && device ? <DeviceDetails hub={hub} device={device} /> : <DeviceMissing />}
    </CmsScreenWithHeader>
  );
}
