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

/** A generated hook. Described as a bare function, its types would not reach the steps. */
export type MutationHook<Data, Variables> = {
  (
    options?: UseMutationOptions<Data, unknown, Variables>,
  ): UseMutationResult<Data, unknown, Variables>;
  getKey(): MutationKey;
};

export type Afterwards<Data, Variables> = {
  /** Replaces the request of the generated hook. */
  request?: (variables: Variables) => Promise<Data>;
  /** The change is pending until the last of them is done. */
  onSuccess?: readonly Step<{ data: Data; variables: Variables }>[];
  /** What comes before the alert. */
  onError?: readonly Step<{ error: unknown; variables: Variables }>[];
  /** Replaces the usual alert. */
  alert?: () => void;
  /** For a change that adds or deletes: if only its answer was lost, it must not be made again. */
  once?: {
    isMade(hub: Hub, variables: Variables): boolean;
    /** They take the place of `onSuccess`, with the hub in place of the answer. */
    onFound: readonly Step<{ hub: Hub; variables: Variables }>[];
  };
};

const HUB_TIMEOUT = 5000;

class AlreadyMade extends Error {
  constructor(readonly hub: Hub) {
    super('The change has been made already');
  }
}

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

  /** The next customer hears nothing of a change that outlasts a sign-out. */
  async function take<Outcome>(steps: readonly Step<Outcome>[], outcome: Outcome) {
    for (const step of steps) if (isSameSignIn.current()) await step({ ...tools, ...outcome });
  }

  /** The hub, if the change shows there. Fails if the hub does not tell. */
  async function findMade(variables: Variables) {
    const hub = once && (await within(HUB_TIMEOUT, fetchHub()));
    return hub && once.isMade(hub, variables) ? hub : undefined;
  }

  const change = useMutation({
    ...(request && { mutationFn: request }),
    // What was sent may be a Wi-Fi password: it goes when its screen does.
    gcTime: 0,
    async onMutate(variables) {
      isSameSignIn.current = rememberSignIn();
      const hub = hasFailed.current && (await findMade(variables));
      if (hub) throw new AlreadyMade(hub);
    },
    onSuccess: (data, variables) => take(onSuccess, { data, variables }),
    async onError(error, variables) {
      if (!isSameSignIn.current()) return;
      hasFailed.current = true;
      // It may have gone through all the same.
      if (!once) fetchHub().catch(noop);
      const hub = error instanceof AlreadyMade ? error.hub : await findMade(variables).catch(noop);
      if (once && hub) return take(once.onFound, { hub, variables });
      await take([...onError, () => alert()], { error, variables });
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
