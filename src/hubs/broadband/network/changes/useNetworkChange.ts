import type { MutationKey, UseMutationOptions, UseMutationResult } from '@tanstack/react-query';
import type { Hub } from '../model';
import { type Afterwards, useChange } from './useChange';
import { useFetchHub } from './useFetchHub';

/**
 * A generated mutation hook. This is not a plain function type, because TypeScript could not infer
 * the types of the steps from one.
 */
export type MutationHook<Data, Variables> = {
  (
    options?: UseMutationOptions<Data, unknown, Variables>,
  ): UseMutationResult<Data, unknown, Variables>;
  getKey(): MutationKey;
};

type NetworkChange<Data, Variables, Current> = Afterwards<Data, Variables> & {
  /** Fetches the data that shows the change. By default, this is the hub. */
  fetch?: () => Promise<Current | null>;
  /**
   * Returns whether the fetched data includes the change. Called after a failure, because perhaps
   * only the response was lost.
   */
  isMade(current: Current, variables: Variables): boolean;
};

/**
 * Changes the home network, then runs the steps in order. Shows one alert if the change fails.
 *
 *     const rename = useNetworkChange(useDeviceRenameMutation, {
 *       isMade: (hub, { reference, name }) => hub.findDeviceBy(reference)?.displayName === name,
 *       onSuccess: [steps.refetchHub, steps.toast('Device updated'), steps.goBack],
 *     });
 */
export function useNetworkChange<Data, Variables, Current = Hub>(
  useSend: MutationHook<Data, Variables>,
  change: NetworkChange<NoInfer<Data>, NoInfer<Variables>, Current>,
) {
  const fetchHub = useFetchHub() as () => Promise<Current | null>;
  const { fetch = fetchHub, isMade, ...afterwards } = change;
  const send = useSend({ gcTime: 0 });

  return useChange<Data, Variables>({
    ...afterwards,
    mutationKey: useSend.getKey(),
    request: (variables) => send.mutateAsync(variables),
    async wasMade(variables) {
      const current = await fetch();
      return current !== null && isMade(current, variables);
    },
  });
}
