import type { Network, NetworkState } from './port';

const listeners = new Set<(state: NetworkState) => void>();

export const network: Network = {
  subscribe(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export const reportNetworkState = (state: NetworkState) => {
  for (const listener of listeners) listener(state);
};
