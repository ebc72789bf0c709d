import { addEventListener, configure, NetInfoStateType } from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import type { Network } from './port';

// An iPhone does not report whether the internet is reachable. By default, the library would find out
// by asking another company's server: every minute, and every few seconds while it gets no response.
configure({ reachabilityShouldRun: () => false });
const isReachabilityKnown = Platform.OS !== 'ios';

export const network: Network = {
  subscribe: (listener) =>
    addEventListener(({ type, isConnected, isInternetReachable, details }) => {
      const carrier =
        type === NetInfoStateType.cellular ? (details.carrier ?? undefined) : undefined;
      // Android reports "not connected" while the type is unknown: until the first check, and for
      // connections that the library does not support, for example by satellite.
      const isKnown = type !== NetInfoStateType.unknown;
      listener({
        type,
        isConnected: isKnown ? isConnected : null,
        isInternetReachable: isReachabilityKnown ? isInternetReachable : null,
        carrier,
      });
    }),
};
