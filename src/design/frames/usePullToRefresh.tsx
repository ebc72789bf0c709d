import { NavigationContext } from '@react-navigation/native';
import { offerSignIn } from 'core/session/endedSession';
import { useCooldown } from 'design/press';
import { useIsConnected } from 'platform/network/useIsConnected';
import { use, useEffect, useState } from 'react';
import { RefreshControl } from './RefreshControl';

const MIN_WAIT_BETWEEN_REFRESHES = 30_000;

/** Returns the refresh control for a scroll view. Starts a refresh at most every 30 seconds. */
export function usePullToRefresh(refresh?: () => unknown) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { isCoolingDown, startCooldown } = useCooldown(MIN_WAIT_BETWEEN_REFRESHES);

  // Workaround: on iPhones, an indicator that is visible when its screen is hidden freezes, and is
  // still there when the customer returns. Remove once React Native hides it.
  const navigation = use(NavigationContext);
  useEffect(() => navigation?.addListener('blur', () => setIsRefreshing(false)), [navigation]);

  // Without a connection, a query waits for one, and the indicator would never stop.
  const { isConnected } = useIsConnected();
  useEffect(() => {
    if (!isConnected) setIsRefreshing(false);
  }, [isConnected]);

  if (!refresh) return { refreshControl: undefined };

  const pull = async () => {
    if (isCoolingDown) return;
    startCooldown();
    setIsRefreshing(isConnected);
    try {
      await refresh();
    } catch {
      // The failed request has already been logged. Keep the current content.
    } finally {
      setIsRefreshing(false);
      offerSignIn();
    }
  };

  const refreshControl = (
    <RefreshControl
      enabled={isRefreshing || !isCoolingDown}
      onRefresh={pull}
      refreshing={isRefreshing}
      testID="refresh-control"
    />
  );
  return { refreshControl };
}
