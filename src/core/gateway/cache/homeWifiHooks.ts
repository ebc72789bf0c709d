import { type UseMutationOptions, useMutation as useAnyMutation } from './useQuery';

// Exported for the generated hooks of the home Wi-Fi platform. See codegen.ts.
export { type UseMutationOptions, type UseQueryOptions, useQuery } from './useQuery';

/**
 * Changes to the home Wi-Fi fail immediately while the device is offline. By default, they would
 * wait for the network: the spinner would block the screen, and the change might be sent hours
 * later. The variables may hold a Wi-Fi password, so they are discarded after the change.
 */
export const useMutation = <Data, Failure, Variables, Context>(
  options: UseMutationOptions<Data, Failure, Variables, Context>,
) => useAnyMutation({ networkMode: 'always', gcTime: 0, ...options });
