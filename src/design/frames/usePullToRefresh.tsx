import { useEffect, useState } from 'react';
import { RefreshControl } from './RefreshControl';

type Options = { minWaitBetweenRefreshes: number };

/** Lets a scroll view be pulled down to refresh what it shows, at most once in a while. */
export function usePullToRefresh(
  refresh?: () => unknown,
  { minWaitBetweenRefreshes }: Options = { minWaitBetweenRefreshes: 30_000 },
) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isFresh, setIsFresh] = useState(false);

  useEffect(() => {
    if (!isFresh) return;
    const timer = setTimeout(() => setIsFresh(false), minWaitBetweenRefreshes);
    return () => clearTimeout(timer);
  }, [isFresh, minWaitBetweenRefreshes]);

  if (!refresh) return { refreshControl: undefined };

  const pull = async () => {
    if (isFresh) return;
    setIsFresh(true);
    setIsRefreshing(true);
    try {
      await refresh();
    } finally {
      setIsRefreshing(false);
    }
  };

  const refreshControl = (
    <RefreshControl
      enabled={isRefreshing || !isFresh}
      onRefresh={pull}
      refreshing={isRefreshing}
      testID="refresh-control"
    />
  );
  return { refreshControl };
}
