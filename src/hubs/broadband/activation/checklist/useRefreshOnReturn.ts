import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { refetchForAll } from 'core/loading/refetchForAll';
import { useCorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { useEffect, useEffectEvent, useState } from 'react';
import { useCorvContext } from '../../network/provider';

/**
 * Refetches the state of the tasks at each visit to the screen, because the tasks are done on other
 * screens. `isFresh` is true once the responses for the current visit have arrived.
 */
export function useRefreshOnReturn() {
  const queryClient = useQueryClient();
  const { corvQueryKey } = useCorvContext();
  const isFocused = useIsFocused();
  const [isFresh, setIsFresh] = useState(false);

  const refresh = useEffectEvent(() =>
    Promise.all(
      [corvQueryKey, useCorvAdvancedSecurityQuery.getKey()].map((queryKey) =>
        // The screen subscribes to its queries only after this effect.
        refetchForAll(queryClient, queryKey),
      ),
    ),
  );

  useEffect(() => {
    if (!isFocused) return;
    let isSameVisit = true;
    refresh().then(() => isSameVisit && setIsFresh(true));
    return () => {
      isSameVisit = false;
      setIsFresh(false);
    };
  }, [isFocused]);

  return { isFresh, isRefreshing: isFocused && !isFresh };
}
