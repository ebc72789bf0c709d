import {
  type DeviceSignalStrengthQuery,
  useDeviceSignalStrengthQuery,
} from 'core/operations/homeWifi/deviceSignalStrength.generated';

const selectIsSignalWeak = ({ broadband }: DeviceSignalStrengthQuery) => ({
  isSignalWeak: !!broadband?.wirelessInternetHub?.devices?.[0]?.signalStrength?.isSignalWeak,
});

/** The platform's verdict on a device's signal. It is asked only by `refetch`, which never rejects. */
export const useSignalCheck = (deviceMacAddress: string) =>
  useDeviceSignalStrengthQuery(
    { deviceMacAddress },
    // Somebody waits for it: without a network it fails, rather than move them on hours later.
    { enabled: false, networkMode: 'always', select: selectIsSignalWeak },
  );
