import { addEventListener, NetInfoStateType } from '@react-native-community/netinfo';
import type { Network } from './port';

export const network: Network = {
  subscribe: (listener) =>
    addEventListener(({ type, isConnected, isInternetReachable, details }) => {
      const carrier =
        type === NetInfoStateType.cellular ? (details.carrier ?? undefined) : undefined;
      listener({ type, isConnected, isInternetReachable, carrier });
    }),
};
