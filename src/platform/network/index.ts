import { addEventListener, NetInfoStateType } from '@react-native-community/netinfo';
import type { Network } from './port';

export const network: Network = {
  subscribe: (listener) =>
    addEventListener(({ type, isConnected, isInternetReachable, details }) => {
      const carrier =
        type === NetInfoStateType.cellular ? (details.carrier ?? undefined) : undefined;
      // Android reports "not connected" while the type is unknown: until the first check, and for
      // connections that the library does not support, for example by satellite.
      const isKnown = type !== NetInfoStateType.unknown;
      listener({ type, isConnected: isKnown ? isConnected : null, isInternetReachable, carrier });
    }),
};
