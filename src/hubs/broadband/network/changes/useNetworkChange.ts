import {
  hashKey,
  type MutationKey,
  type UseMutationOptions,
  type UseMutationResult,
  useQueryClient,
} from '@tanstack/react-query';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useCorvNavigation } from '../opening';
import { useCorvContext } from '../provider/useCorvContext';
import type { Step, Tools } from './steps';

/** A generated hook. Described as a bare function, its types would not reach the steps. */
type MutationHook<Data, Variables> = {
  (
    options?: UseMutationOptions<Data, unknown, Variables>,
  ): UseMutationResult<Data, unknown, Variables>;
  getKey(): MutationKey;
};

type Afterwards<Data, Variables> = {
  /** The change is pending until the last of them is done. */
  onSuccess?: readonly Step<{ data: Data; variables: Variables }>[];
  /** What comes before the alert. */
  onError?: readonly Step<{ error: unknown; variables: Variables }>[];
  /** Replaces the usual alert. */
  alert?: () => void;
};

/**
 * Changes the home network, then takes the steps in their order. A failure gives one alert.
 *
 *     const rename = useNetworkChange(useDeviceRenameMutation, {
 *       onSuccess: [steps.refetchHub, steps.toast('Device updated'), steps.goBack],
 *     });
 */
export function useNetworkChange<Data, Variables>(
  useMutation: MutationHook<Data, Variables>,
  afterwards: NoInfer<Afterwards<Data, Variables>> = {},
) {
  const { onSuccess = [], onError = [], alert = mutationErrorAlertDialog } = afterwards;
  const tools: Tools = {
    queryClient: useQueryClient(),
    corvQueryKey: useCorvContext().corvQueryKey,
    navigation: useCorvNavigation(),
    trackPress: useAnalytics().trackPress,
  };

  const change = useMutation({
    // What was sent may be a Wi-Fi password: it goes when its screen does.
    gcTime: 0,
    async onSuccess(data, variables) {
      for (const step of onSuccess) await step({ ...tools, data, variables });
    },
    async onError(error, variables) {
      for (const step of onError) await step({ ...tools, error, variables });
      alert();
    },
  });

  const isUnderWay = (variables: unknown) =>
    tools.queryClient.isMutating({
      mutationKey: useMutation.getKey(),
      predicate: ({ state }) => hashKey([state.variables]) === hashKey([variables]),
    }) > 0;

  // The second half of a double press can arrive before the screen has been covered.
  const mutate: typeof change.mutate = (...call) => {
    if (!isUnderWay(call[0])) change.mutate(...call);
  };

  return { ...change, mutate };
}
