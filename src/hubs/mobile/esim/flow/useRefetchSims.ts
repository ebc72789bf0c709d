import { useQueryClient } from '@tanstack/react-query';
import { useRefetchHomeData } from 'core/home/useRefetchHomeData';

/** By the names with which their keys begin. */
const queries = ['Mobile', 'ESim', 'FetchMobilePlanStatus'];

/** Asks anew for all that shows a SIM, Home's offer to install it included. */
export function useRefetchSims() {
  const queryClient = useQueryClient();
  const refetchHomeData = useRefetchHomeData();
  return () => {
    for (const name of queries) queryClient.invalidateQueries({ queryKey: [name] });
    refetchHomeData();
  };
}
