import { useCorvane } from 'core/homeWifi/useCorvane';
import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import type { Device, Hub } from '../../../network/model';
import { useSignalCheck } from '../useSignalCheck';
import { type DeviceFacts, getDeviceFacts } from './deviceFacts';

type DeviceDetails = DeviceFacts & {
  isFetchingSignalStrength: boolean;
  /**
   * Resolves to true if the device's signal is weak. If the request fails, uses the last known
   * result. Without an earlier result, the signal counts as good.
   */
  checkIsSignalWeak(): Promise<boolean>;
};

const DeviceDetailsContext = createContext<DeviceDetails | undefined>(undefined);

type Props = PropsWithChildren<{ device: Device; hub: Hub }>;

export function DeviceDetailsProvider({ device, hub, children }: Props) {
  const { hasUserPrioritisedDevicesBefore } = useCorvane();
  const { isFetching, refetch } = useSignalCheck(device.reference);

  const details = useMemo(
    () => ({
      ...getDeviceFacts(device, hub),
      hasUserPrioritisedDevicesBefore,
      isFetchingSignalStrength: isFetching,
      checkIsSignalWeak: async () => (await refetch()).data?.isSignalWeak ?? false,
    }),
    [device, hub, hasUserPrioritisedDevicesBefore, isFetching, refetch],
  );

  return <DeviceDetailsContext value={details}>{children}</DeviceDetailsContext>;
}

export function useDeviceDetails() {
  const details = useContext(DeviceDetailsContext);
  if (!details) throw new Error('useDeviceDetails must be used within a DeviceDetailsProvider');
  return details;
}
