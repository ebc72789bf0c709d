import { onlineManager, type RefetchOptions, type UseQueryResult } from '@tanstack/react-query';

/**
 * Refetches a query and returns its new data. Rejects if that fails, and at once if the device is
 * offline: `refetch` would wait for the network.
 */
export async function refetchNow<Data>(
  { refetch }: Pick<UseQueryResult<Data, unknown>, 'refetch'>,
  options?: RefetchOptions,
) {
  if (!onlineManager.isOnline()) throw new Error('The device is offline');
  const { data, error } = await refetch({ ...options, throwOnError: true });
  // Also set if the response could not be read. The data is then from an earlier response.
  if (error || data === undefined) throw error ?? new Error('The response has no data');
  return data;
}
