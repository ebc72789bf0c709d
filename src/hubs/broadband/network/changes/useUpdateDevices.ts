import { useQueryClient } from '@tanstack/react-query';
import { useCorvContext } from '../provider/useCorvContext';
import { useFetchHub } from './useFetchHub';

/**
 * Returns a function that adds devices to the lists that have joined since the last response. If the
 * request fails, the open screen stays as it is, and the next one refetches the hub. A failed refetch
 * would instead show an error page in place of the form in which the customer is choosing devices.
 */
export function useUpdateDevices() {
  const queryClient = useQueryClient();
  const { corvQuery, corvQueryKey } = useCorvContext();
  const fetchHub = useFetchHub();
  const refetchLater = () =>
    queryClient.invalidateQueries({ queryKey: corvQueryKey, refetchType: 'none' });
  return () => {
    if (corvQuery.isEnabled) fetchHub().catch(refetchLater);
  };
}
