import { type UseMutationOptions, useMutation as useAnyMutation } from '@tanstack/react-query';

// What the generated hooks of the home Wi-Fi platform are made of; see codegen.ts.
export { type UseMutationOptions, type UseQueryOptions, useQuery } from '@tanstack/react-query';

/**
 * Without a network a change to the home Wi-Fi fails at once. Were it to wait, its spinner would
 * lock the customer in, and it might go out hours later.
 */
export const useMutation = <Data, Failure, Variables, Context>(
  options: UseMutationOptions<Data, Failure, Variables, Context>,
) => useAnyMutation({ networkMode: 'always', ...options });
