import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffectEvent } from 'react';
import { useCorvContext } from '../../network/provider';

/**
 * Refetches the hub each time the customer leaves the screen, because devices may have joined in the
 * meantime. The lists on the following screens would otherwise lack them for minutes.
 */
export function useRefetchOnLeaving() {
  const queryClient = useQueryClient();
  const { corvQueryKey } = useCorvContext();
  const refetch = useEffectEvent(() => {
    queryClient.invalidateQueries({ queryKey: corvQueryKey });
  });
  useFocusEffect(useCallback(() => () => refetch(), []));
}
