import { useRest } from 'design/press';
import { useState } from 'react';
import { RefreshControl } from './RefreshControl';

const MIN_WAIT_BETWEEN_REFRESHES = 30_000;

/** Lets a scroll view be pulled down to refresh what it shows, at most once in a while. */
export function usePullToRefresh(refresh?: () => unknown) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { isResting, rest } = useRest(MIN_WAIT_BETWEEN_REFRESHES);

  if (!refresh) return { refreshControl: undefined };

  const pull = async () => {
    if (isResting) return;
    rest();
    setIsRefreshing(true);
    try {
      await refresh();
    } catch {
      // Whoever failed has logged it, and the screen keeps what it showed.
    } finally {
      setIsRefreshing(false);
    }
  };

  const refreshControl = (
    <RefreshControl
      enabled={isRefreshing || !isResting}
      onRefresh={pull}
      refreshing={isRefreshing}
      testID="refresh-control"
    />
  );
  return { refreshControl };
}
