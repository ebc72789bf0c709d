import { NavigationContext } from '@react-navigation/native';
import { useIsConnected } from 'platform/network/useIsConnected';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Calls `retry` when the connection returns and when the customer opens the screen again, for files
 * that a component loads itself. Also calls it once at the start.
 */
export function useNextChance(retry: () => void) {
  const { isConnected } = useIsConnected();
  const navigation = use(NavigationContext);
  const retryNow = useEffectEvent(retry);

  useEffect(() => {
    if (isConnected) retryNow();
  }, [isConnected]);
  useEffect(() => navigation?.addListener('focus', () => retryNow()), [navigation]);
}
