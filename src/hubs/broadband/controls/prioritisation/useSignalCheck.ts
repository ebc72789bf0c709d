import {
  type DeviceSignalStrengthQuery,
  useDeviceSignalStrengthQuery,
} from 'core/operations/homeWifi/deviceSignalStrength.generated';

const selectIsSignalWeak = ({ broadband }: DeviceSignalStrengthQuery) => ({
  isSignalWeak: !!broadband?.wirelessInternetHub?.devices?.[0]?.signalStrength?.isSignalWeak,
});

/**
 * Returns the query that reports whether a device's signal is weak. It only runs when `refetch` is
 * called, and `refetch` never rejects.
 */
export const useSignalCheck = (deviceMacAddress: string) =>
  useDeviceSignalStrengthQuery(
    { deviceMacAddress },
    // A customer is waiting for the result. Without a network the request must fail at once, not
    // run later and navigate unexpectedly.
    { enabled: false, networkMode: 'always', select: selectIsSignalWeak },
  );
