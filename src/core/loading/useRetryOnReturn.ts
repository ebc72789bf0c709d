import { NavigationContext } from '@react-navigation/native';
import { useIsActive } from 'platform/appState/useIsActive';
import { useIsConnected } from 'platform/network/useIsConnected';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Calls `retry` when the connection returns and when the customer returns to the screen or to the app,
 * for disabled queries and for files that a component loads itself. Waits while the screen is hidden,
 * because a video would play its sound there. Also calls `retry` once at the start.
 */
export function useRetryOnReturn(retry: () => void) {
  const { isConnected } = useIsConnected();
  const isActive = useIsActive();
  const navigation = use(NavigationContext);
  const canLoad = isConnected && isActive;
  const retryIfOpen = useEffectEvent(() => {
    if (canLoad && navigation?.isFocused() !== false) retry();
  });

  useEffect(() => {
    if (canLoad) retryIfOpen();
  }, [canLoad]);
  useEffect(() => navigation?.addListener('focus', () => retryIfOpen()), [navigation]);
}
