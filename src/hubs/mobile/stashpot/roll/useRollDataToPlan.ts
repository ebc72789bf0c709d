import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { logMessages } from 'config/copy/logMessages';
import { makeOnce } from 'core/changes/makeOnce';
import { selectCustomer } from 'core/customer/selectors';
import { useBlockingRequest } from 'core/gateway/request';
import { useMobileQuery, useStashpotRollDataQuery } from 'core/operations/mobile/mobile.generated';
import {
  RollDataToPlanDocument,
  type RollDataToPlanMutation,
  type RollDataToPlanMutationVariables,
  useRollDataToPlanMutation,
} from 'core/operations/mobile/rollDataToPlan.generated';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import type { Plan } from '../../shared/Plan';
import type { RollEvent } from './rollStatus';
import { useMutationLoadProfiler } from './useMutationLoadProfiler';
import { useReportRollError } from './useRollReports';

const OPERATION = 'RollDataToPlan';
const LONGEST_REFRESH = 5000;
const rolls = { mutationKey: useRollDataToPlanMutation.getKey() };
const message = logMessages.stashpotRollData.unableToRoll;

/** The name of the change. All rolls share it, because they take data from the same balance. */
export const ROLL = 'roll';

export type SentRoll = {
  eligiblePlanId: string;
  amount: string;
  /** The SIM's data in total before the roll. */
  allowance: string;
};

export type IsRolled = (roll: SentRoll) => Promise<boolean>;

/** Rolls an amount into a plan, and reports each step as a `RollEvent`. */
export function useRollDataToPlan(dispatch: (event: RollEvent) => void, isRolled: IsRolled) {
  const queryClient = useQueryClient();
  const { data: customer } = useUserProfileQuery({}, { select: selectCustomer });
  const { startLoad, finishLoad } = useMutationLoadProfiler();
  const report = useReportRollError();
  const request = useBlockingRequest<RollDataToPlanMutation, RollDataToPlanMutationVariables>(
    RollDataToPlanDocument,
  );

  const accountNumber = customer?.accounts.mobile?.accountNumber ?? '';

  // The same roll may have been made in another window after this one had loaded.
  async function check(roll: SentRoll) {
    if (await isRolled(roll)) throw new Error('The SIM has received data in the meantime');
  }

  /** Returns false if the gateway refuses. */
  async function sendRoll({ eligiblePlanId, amount }: SentRoll) {
    const response = await request({ eligiblePlanId, amount, accountNumber });
    return response?.mobile?.account?.stashpot?.rollDataToPlan?.success === true;
  }

  const { mutate } = useMutation({
    ...rolls,
    // By default, React Query pauses a mutation while offline and sends it when the network
    // returns. The data would then move when the customer no longer expects it.
    networkMode: 'always',
    mutationFn: (roll: SentRoll) =>
      makeOnce({
        name: ROLL,
        details: roll,
        isMade: isRolled,
        check: () => check(roll),
        send: () => sendRoll(roll),
      }),
    onMutate: () => startLoad(OPERATION),
    onSuccess(isConfirmed) {
      // Undefined if the SIM's new allowance has confirmed the roll in place of a response.
      if (isConfirmed !== false) return dispatch('confirmed');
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

  function send(sim: Plan | undefined, amount: string) {
    // The second press of a double press can arrive before the sheet has re-rendered.
    if (queryClient.isMutating(rolls) > 0) return;

    if (!sim?.id || !accountNumber) return dispatch('failed');
    dispatch('sent');
    mutate({ eligiblePlanId: sim.id, amount, allowance: sim.totalAllowance });
  }

  /** True while a roll is in flight, even if its sheet was closed and opened again. */
  const isMoving = useIsMutating(rolls) > 0;
  return { send, isMoving };
}
