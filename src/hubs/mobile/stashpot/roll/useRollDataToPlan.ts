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

/** Moves an amount into a plan, and tells how that goes. */
export function useRollDataToPlan(tell: (event: RollEvent) => void) {
  const queryClient = useQueryClient();
  const { data: customer } = useUserProfileQuery({}, { select: selectCustomer });
  const { startLoad, finishLoad } = useMutationLoadProfiler();
  const report = useReportRollError();

  const { mutate } = useRollDataToPlanMutation<Error>({
    // Held back, it would move the data whenever the network returns.
    networkMode: 'always',
    onMutate: () => startLoad(OPERATION),
    onSuccess(answer) {
      if (answer?.mobile?.account?.stashpot?.rollDataToPlan?.success) return tell('confirmed');
      tell('failed');
      report({ errorType: logMessages.vantor.resolverError, message });
    },
    onError(error) {
      tell('failed');
      report({ errorType: logMessages.vantor.axiosError, message, errorMessage: error.message });
    },
    onSettled() {
      finishLoad(OPERATION);
      // After a failure too: it may be only the answer that was lost.
      queryClient.invalidateQueries({ queryKey: useMobileQuery.getKey() });
      const refresh = queryClient.invalidateQueries({
        queryKey: useStashpotRollDataQuery.getKey(),
      });
      // Returned, so that no other roll begins above the old balance.
      return within(LONGEST_REFRESH, refresh).catch(noop);
    },
  });

  function send(eligiblePlanId: string | undefined, amount: string) {
    // The second half of a double press can arrive before the sheet has been drawn again.
    if (queryClient.isMutating(rolls) > 0) return;

    const accountNumber = customer?.accounts.mobile?.accountNumber;
    if (!eligiblePlanId || !accountNumber) return tell('failed');
    tell('sent');
    mutate({ eligiblePlanId, amount, accountNumber });
  }

  /** A roll goes on, even if its sheet has been left and opened again. */
  const isMoving = useIsMutating(rolls) > 0;
  return { send, isMoving };
}
