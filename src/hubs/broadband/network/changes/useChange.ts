import { hashKey, type MutationKey } from '@tanstack/react-query';
import { useMutation } from 'core/gateway/homeWifiHooks';
import { rememberSignIn } from 'core/session/signInNumber';
import { within } from 'helpers/within';
import { useRef } from 'react';
import { showFailure } from './showFailure';
import { OutdatedChange, type Step } from './steps';
import { getChangeKey, useIsResultUnknown } from './useIsResultUnknown';
import { useTools } from './useTools';

export type Afterwards<Data, Variables> = {
  /**
   * Run in order after the change, which stays pending until the last step is done. `data` is
   * undefined if the change was made but its response was lost.
   */
  onSuccess?: readonly Step<{ data?: Data; variables: Variables }>[];
  /** Run in order before the error alert. */
  onError?: readonly Step<{ error: unknown; variables: Variables }>[];
  /** Replaces the standard error alert. */
  alert?: (error: unknown) => void;
};

type Change<Data, Variables> = Afterwards<Data, Variables> & {
  mutationKey: MutationKey;
  request(variables: Variables): Promise<Data | undefined>;
  /** Fetches current data, and returns whether it shows the change. */
  wasMade(variables: Variables): Promise<boolean>;
};

const LONGEST_CHECK = 5000;
/** After this time, later changes no longer wait for a request that never ends. */
const LONGEST_REQUEST = 120_000;

/**
 * What `useNetworkChange` and `useFreshChange` have in common. All changes to the home Wi-Fi are
 * made one after another, so that none of them builds on data that an earlier one is changing.
 */
export function useChange<Data, Variables>(change: Change<Data, Variables>) {
  const { request, wasMade, onSuccess = [], onError = [], alert = showFailure } = change;
  const mutationKey = getChangeKey(change.mutationKey);
  const tools = useTools();
  const isSameSignIn = useRef(rememberSignIn());

  /**
   * Runs the steps in order. Stops if the customer signs out, so that the next customer sees
   * nothing of the change.
   */
  async function run<Outcome>(steps: readonly Step<Outcome>[], outcome: Outcome) {
    for (const step of steps) if (isSameSignIn.current()) await step({ ...tools, ...outcome });
  }

  /** A request can fail although the change was made, so current data has the last word. */
  async function make(variables: Variables) {
    if (!isSameSignIn.current()) throw new Error('The customer has signed out');
    try {
      return await within(LONGEST_REQUEST, request(variables));
    } catch (error) {
      if (error instanceof OutdatedChange || !isSameSignIn.current()) throw error;
      if (await within(LONGEST_CHECK, wasMade(variables)).catch(() => false)) return undefined;
      throw error;
    }
  }

  const mutation = useMutation<Data | undefined, unknown, Variables, void>({
    mutationKey,
    mutationFn: make,
    scope: { id: 'homeWifi' },
    // The variables may hold a Wi-Fi password, so they are discarded when the screen unmounts.
    gcTime: 0,
    onMutate() {
      isSameSignIn.current = rememberSignIn();
    },
    onSuccess: (data, variables) => run(onSuccess, { data, variables }),
    onError: (error, variables) => run([...onError, () => alert(error)], { error, variables }),
  });

  const isInProgress = (variables: unknown) =>
    tools.queryClient.isMutating({
      mutationKey,
      predicate: ({ state }) => hashKey([state.variables]) === hashKey([variables]),
    }) > 0;

  // Ignores the second press of a double press, which can arrive before the screen is covered.
  const mutate: typeof mutation.mutate = (...call) => {
    if (!isInProgress(call[0])) mutation.mutate(...call);
  };

  return { ...mutation, mutate, isResultUnknown: useIsResultUnknown(change.mutationKey) };
}
