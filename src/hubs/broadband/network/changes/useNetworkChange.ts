import { errors } from 'config/copy/homeWifi/errors';
import { type Change, ResultUnknown } from 'core/changes/makeChange';
import { useChange } from 'core/changes/useChange';
import { getNextDelay } from 'core/gateway/cache/healQueries';
import { isResultUnknown, mayPass } from 'core/gateway/failures';
import { refetchNow } from 'core/loading/refetchNow';
import { getSignInSignal } from 'core/session/currentSignIn';
import { offerSignIn } from 'core/session/endedSession';
import { showToast } from 'design/toast';
import { lookAgain } from 'helpers/lookAgain';
import { pause } from 'helpers/pause';
import { LONGEST_CHECK, LONGEST_DELAY, LONGEST_RESTART, NEXT_LOOK } from 'helpers/timeLimits';
import { isRecord } from 'helpers/values';
import { within } from 'helpers/within';
import { showAlert } from 'platform/alert';
import type { Hub } from '../model';
import { useCorvContext } from '../provider/useCorvContext';
import { OutdatedChange, type Step } from './steps';
import { useFetchHub } from './useFetchHub';
import { useTools } from './useTools';

type NetworkChange<Edit, Sent, Data, Current> = Pick<
  Change<Edit, Sent, Data>,
  'name' | 'send' | 'isOnce'
> & {
  /** Distinguishes two changes with the same name, which `useChange` makes one after another. */
  kind?: string;
  /** True if the hub restarts after the change, and then takes up to two minutes to respond. */
  restartsHub?: boolean;
  /** The title of the error alert if the customer has left the screen, such as "We couldn’t …". */
  failure: string;
  /** Replaces the texts of the standard error alert. */
  alert?: { heading: string; body: string; cta: string };
  /** Fetches the data that the change is based on and that shows it. By default, this is the hub. */
  fetch?: () => Promise<Current>;
  /**
   * Applies the customer's edit to the current data, and returns what to send. Returns undefined if
   * there is nothing left to change, and throws an `OutdatedChange` if the edit no longer fits. By
   * default, the edit is sent as it is.
   */
  apply?(current: Current, edit: Edit): Sent | undefined;
  /** Returns whether the current data contains exactly what was sent. */
  isMade(current: Current, sent: Sent): boolean;
  /**
   * Run in order once all screens show the change, which stays pending until the last step is done.
   * `data` is undefined if the response was lost.
   */
  onSuccess?: readonly Step<{ data?: Data; sent?: Sent }>[];
  /** Run in order before the error alert. */
  onError?: readonly Step<{ error: unknown }>[];
};

const REFETCH_INTERVAL = 1000;

/** True if the only value in the response is `false`. The platform then has changed nothing. */
const isRefusal = (response: unknown): boolean =>
  isRecord(response) && Object.keys(response).length === 1
    ? isRefusal(Object.values(response)[0])
    : response === false;

/** Returns undefined if the reason for the failure is not known. */
function explain(error: unknown) {
  if (error instanceof ResultUnknown) return errors.resultUnknown;
  return error instanceof OutdatedChange ? error.explanation : undefined;
}

/**
 * Changes the home network, then runs the steps in order. Shows one alert if the change fails.
 *
 *     const rename = useNetworkChange({
 *       name: `name of ${reference}`,
 *       failure: 'We couldn’t rename the device',
 *       send: useDeviceRenameMutation().mutateAsync,
 *       isMade: (hub, sent) => hub.findDeviceBy(reference)?.displayName === sent.name,
 *       onSuccess: [steps.toast('Device updated'), steps.goBack],
 *     });
 */
export function useNetworkChange<Sent, Data, Current = Hub, Edit = Sent>({
  restartsHub,
  failure,
  alert = errors.mutationAlert,
  fetch,
  apply,
  send,
  isMade,
  onSuccess = [],
  onError = [],
  ...change
}: NetworkChange<Edit, Sent, Data, Current>) {
  const tools = useTools();
  const fetchHub = useFetchHub() as () => Promise<Current>;
  const fetchCurrent = fetch ?? fetchHub;
  const { corvQuery, corvQueryKey } = useCorvContext();
  const refetch = fetch ?? (async () => (await refetchNow(corvQuery)).hub as Current);
  const isMadeNow = async (sent: Sent) => isMade(await fetchCurrent(), sent);

  /**
   * Refetches until the platform's response contains the change, so that all screens show it, and so
   * that the next change starts from it. The platform can still send old data for some seconds.
   */
  async function waitUntilShown(sent: Sent) {
    const end = performance.now() + LONGEST_DELAY;
    // If the phone goes offline now, the visible screen refetches the hub when the network returns.
    if (!fetch)
      tools.queryClient.invalidateQueries({ queryKey: corvQueryKey, refetchType: 'none' });
    const isShown = async () => isMade(await refetch(), sent);
    // Without a response, for example because the hub restarts, there is nothing to wait for.
    while (!(await within(LONGEST_CHECK, isShown()).catch(() => true))) {
      if (performance.now() > end) {
        lookAgain(() => isMadeNow(sent).catch(() => false), getSignInSignal());
        return;
      }
      await pause(REFETCH_INTERVAL);
    }
  }

  /**
   * The hub refuses some changes that have already been made, for example if another phone has
   * deleted the same schedule. Fetching current data also updates the form for the next attempt.
   */
  async function sendOrCheck(sent: Sent) {
    try {
      const data = await send(sent);
      if (isRefusal(data)) throw new Error('The platform refused the change');
      await waitUntilShown(sent);
      return data;
    } catch (failure) {
      if (isResultUnknown(failure)) throw failure;
      if (await within(LONGEST_CHECK, isMadeNow(sent)).catch(() => false)) return undefined;
      throw failure;
    }
  }

  /** Stops if the customer signs out, so that the next customer sees nothing of the change. */
  async function run<Outcome>(steps: readonly Step<Outcome>[], outcome: Outcome) {
    const signIn = getSignInSignal();
    for (const step of steps) if (!signIn.aborted) await step({ ...tools, ...outcome });
  }

  /**
   * Call this if the cached hub may be from before a change. Each screen that the customer opens
   * refetches it. The open one is updated once the platform responds, and stays as it is until then: a
   * failed refetch would replace the form with an error page.
   */
  function refetchLater(delay = NEXT_LOOK, signIn = getSignInSignal()) {
    tools.queryClient.invalidateQueries({ queryKey: corvQueryKey, refetchType: 'none' });
    const retry = (failure: unknown) =>
      mayPass(failure) && refetchLater(getNextDelay(delay), signIn);
    setTimeout(() => signIn.aborted || fetchCurrent().catch(retry), delay);
  }

  const showFailure: Step<{ error: unknown }> = ({ error, navigation }) =>
    offerSignIn() ||
    showAlert(navigation.isFocused() ? alert.heading : failure, explain(error) ?? alert.body, [
      { text: alert.cta },
    ]);

  return useChange<Edit, Sent, Data | undefined>({
    ...change,
    patience: restartsHub ? LONGEST_RESTART : 0,
    prepare: async (edit) =>
      apply ? apply(await fetchCurrent(), edit) : (edit as unknown as Sent),
    send: sendOrCheck,
    isMade: isMadeNow,
    onCheck: () => showToast(errors.checking),
    onSuccess: ({ sent, result }) => run(onSuccess, { sent, data: result }),
    onError(error) {
      if (error instanceof ResultUnknown) refetchLater();
      return run([...onError, showFailure], { error });
    },
  });
}
