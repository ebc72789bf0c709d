import { network } from 'platform/network';
import { useEffect, useState } from 'react';

export function useIsConnected() {
  const [isConnected, setIsConnected] = useState(true);
  useEffect(() => network.subscribe((state) => setIsConnected(state.isConnected !== false)), []);
  return { isConnected };
}
