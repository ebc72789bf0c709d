import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

/** By the names with which their keys begin: the onboarding has no need of their code. */
const queries = ['CustomerGuidanceAndActions', 'AppActions', 'VipStatus', 'VipRewards'];

/**
 * Asks anew for the customer's highlights, loyalty status and rewards. What is switched off, or on
 * no screen, is asked for when it is next needed.
 */
export function useRefetchHomeData() {
  const queryClient = useQueryClient();
  return useCallback(() => {
    for (const name of queries) queryClient.invalidateQueries({ queryKey: [name] });
  }, [queryClient]);
}
