import { useQueryClient } from '@tanstack/react-query';
import { useRefetchHomeData } from 'core/home/useRefetchHomeData';
import { refetchForAll } from 'core/loading/refetchForAll';
import { followBooking } from 'webPages/webView/purchases/followBooking';

/** The names of the queries to refetch. Each query's key begins with its name. */
const queries = ['Mobile', 'ESim', 'FetchMobilePlanStatus'];

/** Refetches everything that shows a SIM, including Home's invitation to install an eSIM. */
export function useRefetchSims() {
  const queryClient = useQueryClient();
  const refetchHomeData = useRefetchHomeData();
  return () => {
    for (const name of queries) refetchForAll(queryClient, [name]);
    refetchHomeData();
    // The operator may notice an installation only minutes later.
    followBooking(queryClient);
  };
}
