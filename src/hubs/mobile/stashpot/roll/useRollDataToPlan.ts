import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { logMessages } from 'config/copy/logMessages';
import { mobile } from 'config/copy/mobile';
import { useChange } from 'core/changes/useChange';
import { selectCustomer } from 'core/customer/selectors';
import { useBlockingRequest } from 'core/gateway/request';
import { refetchForAll } from 'core/loading/refetchForAll';
import { refetchNow } from 'core/loading/refetchNow';
import { useGetStashpotActivityQuery } from 'core/operations/mobile/getStashpotActivity.generated';
import { useMobileQuery, useStashpotRollDataQuery } from 'core/operations/mobile/mobile.generated';
import {
  RollDataToPlanDocument,
  type RollDataToPlanMutation,
  type RollDataToPlanMutationVariables,
} from 'core/operations/mobile/rollDataToPlan.generated';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { getSignInSignal } from 'core/session/currentSignIn';
import { showToast } from 'design/toast';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { isDeducted, matchRolls, type RollChoice } from './matchRolls';
import { useMutationLoadProfiler } from './useMutationLoadProfiler';
import { useReportRollError } from './useRollReports';

const OPERATION = 'RollDataToPlan';
const LONGEST_REFRESH = 5000;
const message = logMessages.stashpotRollData.unableToRoll;

/**
 * `count` is how often the same roll had been made before. It is undefined if the activity could not
 * be fetched. The balance was then still the one that the customer saw.
 */
type SentRoll = RollChoice & { count?: number };

type Options = {
  fetchBalance(): Promise<RollChoice['balance']>;
  onRolled(roll: RollChoice): void;
  onFailed(): void;
};

/** Rolls an amount into a plan. Calls back once the new balance has loaded. */
export function useRollDataToPlan({ fetchBalance, onRolled, onFailed }: Options) {
  const queryClient = useQueryClient();
  const { isFocused } = useNavigation();
  const { data: customer } = useUserProfileQuery({}, { select: selectCustomer });
  const activity = useGetStashpotActivityQuery({}, { enabled: false });
  const { startLoad, finishLoad } = useMutationLoadProfiler();
  const report = useReportRollError();
  const request = useBlockingRequest<RollDataToPlanMutation, RollDataToPlanMutationVariables>(
    RollDataToPlanDocument,
  );
  const accountNumber = customer?.accounts.mobile?.accountNumber ?? '';

  const fetchMatches = async (roll: RollChoice) => matchRolls(await refetchNow(activity), roll);

  async function refresh() {
    finishLoad(OPERATION);
    refetchForAll(queryClient, useMobileQuery.getKey());
    const queryKey = useStashpotRollDataQuery.getKey();
    queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
    await within(LONGEST_REFRESH, fetchBalance()).catch(noop);
  }

  async function fail({ amount }: RollChoice, details: object) {
    const signIn = getSignInSignal();
    report({ message, ...details });
    await refresh();
    onFailed();
    if (!signIn.aborted && !isFocused()) showToast(mobile.stashpotRollData.failed(amount));
  }

  const { mutate, isPending, isChecking } = useChange<RollChoice, SentRoll, boolean>({
    // All rolls share this name, because they take data from the same balance.
    name: 'roll',
    isOnce: true,
    async prepare(roll) {
      startLoad(OPERATION);
      const [balance, matches] = await Promise.all([
        fetchBalance(),
        within(LONGEST_REFRESH, fetchMatches(roll)).catch(() => undefined),
      ]);
      if (balance !== roll.balance && matches?.[0] !== false)
        throw new Error('The same roll has been made since the customer saw the balance');
      return { ...roll, count: matches?.filter(Boolean).length };
    },
    async send({ simId, amount }) {
      const response = await request({ eligiblePlanId: simId, amount, accountNumber });
      return response?.mobile?.account?.stashpot?.rollDataToPlan?.success === true;
    },
    async isMade({ count, ...roll }) {
      if (count === undefined) return isDeducted(roll, await fetchBalance());
      return (await fetchMatches(roll)).filter(Boolean).length > count;
    },
    async onSuccess({ sent, result }) {
      if (!sent) return;
      // Undefined if the response was lost, and the activity or the balance has confirmed the roll.
      if (result === false) return fail(sent, { errorType: logMessages.vantor.resolverError });
      await refresh();
      onRolled(sent);
    },
    onError: (failure, roll) =>
      fail(roll, {
        errorType: logMessages.vantor.axiosError,
        errorMessage: failure instanceof Error ? failure.message : undefined,
      }),
  });
  return { send: mutate, isMoving: isPending, isChecking, canRoll: !!accountNumber };
}
