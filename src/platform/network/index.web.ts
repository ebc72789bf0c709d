import type { Network } from './port';

export const network: Network = {
  subscribe(listener) {
    const report = () => {
      const isConnected = navigator.onLine;
      listener({ type: isConnected ? 'other' : 'none', isConnected, isInternetReachable: null });
    };
    const changes = ['online', 'offline'];
    for (const change of changes) window.addEventListener(change, report);
    report();
    return () => {
      for (const change of changes) window.removeEventListener(change, report);
    };
  },
};
