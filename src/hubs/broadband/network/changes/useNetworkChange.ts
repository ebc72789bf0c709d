import {
  hashKey,
  type MutationKey,
  type UseMutationOptions,
  type UseMutationResult,
  useQueryClient,
} from '@tanstack/react-query';
import { rememberSignIn } from 'core/session/signInNumber';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import type { Hub } from '../model';
import { useCorvNavigation } from '../opening';
import { useCorvContext } from '../provider/useCorvContext';
import type { Step, Tools } from './steps';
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

export type Afterwards<Data, Variables> = {
  /** Replaces the request of the generated hook. */
  request?: (variables: Variables) => Promise<Data>;
  /** Run in order after the change, which stays pending until the last step is done. */
  onSuccess?: readonly Step<{ data: Data; variables: Variables }>[];
  /** Run in order before the error alert. */
  onError?: readonly Step<{ error: unknown; variables: Variables }>[];
  /** Replaces the standard error alert. */
  alert?: () => void;
  /**
   * For a change that adds or deletes something. Prevents a retry from repeating the change if only
   * the response to the first request was lost.
   */
  once?: {
    isMade(hub: Hub, variables: Variables): boolean;
    /** Run in place of `onSuccess` if the request failed but the hub shows the change. */
    onFound: readonly Step<{ hub: Hub; variables: Variables }>[];
  };
};

const HUB_TIMEOUT = 5000;

class AlreadyMade extends Error {
  constructor(readonly hub: Hub) {
    super('The change has already been made');
  }
}

/**
 * Changes the home network, then runs the steps in order. Shows one alert if the change fails.
 *
 *     const rename = useNetworkChange(useDeviceRenameMutation, {
 *       onSuccess: [steps.refetchHub, steps.toast('Device updated'), steps.goBack],
 *     });
 */
export function useNetworkChange<Data, Variables>(
  useMutation: MutationHook<Data, Variables>,
  afterwards: NoInfer<Afterwards<Data, Variables>> = {},
) {
  const { request, onSuccess = [], onError = [], once } = afterwards;
  const { alert = mutationErrorAlertDialog } = afterwards;
  const tools: Tools = {
    queryClient: useQueryClient(),
    corvQueryKey: useCorvContext().corvQueryKey,
    navigation: useCorvNavigation(),
    trackPress: useAnalytics().trackPress,
  };

  const fetchHub = useFetchHub();
  const isSameSignIn = useRef(rememberSignIn());
  const hasFailed = useRef(false);

  /**
   * Runs the steps in order. Stops if the customer signs out, so that the next customer sees
   * nothing of the change.
   */
  async function run<Outcome>(steps: readonly Step<Outcome>[], outcome: Outcome) {
    for (const step of steps) if (isSameSignIn.current()) await step({ ...tools, ...outcome });
  }

  /** Returns the hub if it already includes the change. Rejects if the hub cannot be fetched. */
  async function findMade(variables: Variables) {
    const hub = once && (await within(HUB_TIMEOUT, fetchHub()));
    return hub && once.isMade(hub, variables) ? hub : undefined;
  }

  const change = useMutation({
    ...(request && { mutationFn: request }),
    // The variables may hold a Wi-Fi password, so they are discarded when the screen unmounts.
    gcTime: 0,
    async onMutate(variables) {
      isSameSignIn.current = rememberSignIn();
      const hub = hasFailed.current && (await findMade(variables));
      if (hub) throw new AlreadyMade(hub);
    },
    onSuccess: (data, variables) => run(onSuccess, { data, variables }),
    async onError(error, variables) {
      if (!isSameSignIn.current()) return;
      hasFailed.current = true;
      // The change may have been made although the request failed, so refetch the hub.
      if (!once) fetchHub().catch(noop);
      const hub = error instanceof AlreadyMade ? error.hub : await findMade(variables).catch(noop);
      if (once && hub) return run(once.onFound, { hub, variables });
      await run([...onError, () => alert()], { error, variables });
    },
  });

  const isInProgress = (variables: unknown) =>
    tools.queryClient.isMutating({
      mutationKey: useMutation.getKey(),
      predicate: ({ state }) => hashKey([state.variables]) === hashKey([variables]),
    }) > 0;

  // Ignores the second press of a double press, which can arrive before the screen is covered.
  const mutate: typeof change.mutate = (...call) => {
    if (!isInProgress(call[0])) change.mutate(...call);
  };

  return { ...change, mutate };
}
