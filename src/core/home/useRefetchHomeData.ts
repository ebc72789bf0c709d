import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

/**
 * The first key part of each query to refetch. These are strings because importing the queries
 * would load their code during onboarding.
 */
const queries = ['CustomerGuidanceAndActions', 'AppActions', 'VipStatus', 'VipRewards'];

/**
 * Returns a function that refetches the customer's highlights, loyalty status and rewards. Queries
 * that are disabled or not on screen are only marked as stale.
 */
export function useRefetchHomeData() {
  const queryClient = useQueryClient();
  return useCallback(() => {
    for (const name of queries) queryClient.invalidateQueries({ queryKey: [name] });
  }, [queryClient]);
}
