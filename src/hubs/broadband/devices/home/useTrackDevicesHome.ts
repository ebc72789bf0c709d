import { useFocusEffect } from '@react-navigation/native';
import { partition } from 'helpers/partition';
import { ScreenRegistry } from 'helpers/screens';
import { useCallback, useEffectEvent } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useCorvContext } from '../../network/provider';

/**
 * Tracks each visit with the current number of devices and pods. The page's frame cannot do this,
 * because it would always report the numbers of the first visit.
 */
export function useTrackDevicesHome() {
  const { connectedDevices, disconnectedDevices, extenders } = useCorvContext();
  const { trackScreen } = useAnalytics();

  const track = useEffectEvent(() => {
    const [connectedPods, disconnectedPods] = partition(extenders, (pod) => pod.isOnline);
    trackScreen(
      [
        ScreenRegistry.CORV_DEVICES_HOME_SCREEN.analyticsKey,
        `${connectedDevices.length}-connected-devices`,
        `${disconnectedDevices.length}-disconnected-devices`,
        `${connectedPods.length}-connected-pods`,
        `${disconnectedPods.length}-disconnected-pods`,
      ].join('-'),
    );
  });
  useFocusEffect(useCallback(() => track(), []));
}
