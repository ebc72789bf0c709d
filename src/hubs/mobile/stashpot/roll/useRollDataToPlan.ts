import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { logMessages } from 'config/copy/logMessages';
import { selectCustomer } from 'core/customer/selectors';
import { useMobileQuery, useStashpotRollDataQuery } from 'core/operations/mobile/mobile.generated';
import { useRollDataToPlanMutation } from 'core/operations/mobile/rollDataToPlan.generated';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import type { RollEvent } from './rollStatus';
import { useMutationLoadProfiler } from './useMutationLoadProfiler';
import { useReportRollError } from './useRollReports';

const OPERATION = 'RollDataToPlan';
const LONGEST_REFRESH = 5000;
const rolls = { mutationKey: useRollDataToPlanMutation.getKey() };
const message = logMessages.stashpotRollData.unableToRoll;

/** Rolls an amount into a plan, and reports each step as a `RollEvent`. */
export function useRollDataToPlan(dispatch: (event: RollEvent) => void) {
  const queryClient = useQueryClient();
  const { data: customer } = useUserProfileQuery({}, { select: selectCustomer });
  const { startLoad, finishLoad } = useMutationLoadProfiler();
  const report = useReportRollError();

  const { mutate } = useRollDataToPlanMutation<Error>({
    // By default, React Query pauses a mutation while offline and sends it when the network
    // returns. The data would then move when the customer no longer expects it.
    networkMode: 'always',
    onMutate: () => startLoad(OPERATION),
    onSuccess(response) {
      if (response?.mobile?.account?.stashpot?.rollDataToPlan?.success)
        return dispatch('confirmed');
      dispatch('failed');
      report({ errorType: logMessages.vantor.resolverError, message });
    },
    onError(error) {
      dispatch('failed');
      report({ errorType: logMessages.vantor.axiosError, message, errorMessage: error.message });
    },
    onSettled() {
      finishLoad(OPERATION);
      // Refetches after failures too, because a roll can succeed even if its response is lost.
      queryClient.invalidateQueries({ queryKey: useMobileQuery.getKey() });
      const refresh = queryClient.invalidateQueries({
        queryKey: useStashpotRollDataQuery.getKey(),
      });
      // Returning the promise keeps the mutation pending until the new balance has loaded. No other
      // roll can start while the old balance is still visible.
      return within(LONGEST_REFRESH, refresh).catch(noop);
    },
  });

  function send(eligiblePlanId: string | undefined, amount: string) {
    // The second press of a double press can arrive before the sheet has re-rendered.
    if (queryClient.isMutating(rolls) > 0) return;

    const accountNumber = customer?.accounts.mobile?.accountNumber;
    if (!eligiblePlanId || !accountNumber) return dispatch('failed');
    dispatch('sent');
    mutate({ eligiblePlanId, amount, accountNumber });
  }

  /** True while a roll is in flight, even if its sheet was closed and opened again. */
  const isMoving = useIsMutating(rolls) > 0;
  return { send, isMoving };
}
