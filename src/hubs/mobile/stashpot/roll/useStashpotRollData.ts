import { logMessages } from 'config/copy/logMessages';
import { refetchNow } from 'core/loading/refetchNow';
import {
  type FetchStashpotRollOptionsQuery,
  useFetchStashpotRollOptionsQuery,
} from 'core/operations/mobile/fetchStashpotRollOptions.generated';
import {
  type StashpotRollDataQuery,
  useStashpotRollDataQuery,
} from 'core/operations/mobile/mobile.generated';
import { isTrue } from 'helpers/values';
import { Plans } from '../../shared/Plans';
import type { RollParams } from '../../shared/params';
import { getPlans } from '../../shared/partialResponses';
import type { SentRoll } from './useRollDataToPlan';

const messages = logMessages.stashpotRollData;

const selectStashpotRollData = (response: StashpotRollDataQuery) => ({
  currentBalance: response.mobile?.account?.stashpot?.currentBalance,
  hasEnoughDataToRoll: response.mobile?.account?.stashpot?.hasEnoughDataToRoll === true,
  plans: new Plans(getPlans(response)),
});

const isStringArray = (list: unknown): list is string[] =>
  Array.isArray(list) && list.length > 0 && list.every((item) => item && typeof item === 'string');

/** Returns the plans and amounts on offer, or the reason why there are none. */
function selectRollOptions({ mobile }: FetchStashpotRollOptionsQuery) {
  const { eligiblePlans, availableIncrements } = mobile?.account?.stashpot?.rollOptions ?? {};
  if (!eligiblePlans?.length) return { problem: messages.noEligiblePlans };
  if (!isStringArray(availableIncrements)) return { problem: messages.noAvailableIncrements };
  return { eligiblePlans, increments: availableIncrements };
}

/**
 * Fetches the balance with the SIMs, and the plans and amounts on offer. Refetches both each time
 * the sheet opens.
 */
export function useStashpotRollData({ hasEnoughDataToRoll, fromDeeplink }: RollParams) {
  const rollData = useStashpotRollDataQuery({}, { select: selectStashpotRollData, staleTime: 0 });

  // If the caller says that there is enough data, both requests can start at the same time.
  const callerSaysEnough = !fromDeeplink && isTrue(hasEnoughDataToRoll);
  const options = useFetchStashpotRollOptionsQuery(
    {},
    {
      select: selectRollOptions,
      enabled: callerSaysEnough || rollData.data?.hasEnoughDataToRoll === true,
      gcTime: 0,
    },
  );

  /** Fetches the SIMs, and returns whether this one has received data since the roll was sent. */
  async function isRolled({ eligiblePlanId, allowance }: SentRoll) {
    const { plans } = await refetchNow(rollData);
    const [sim] = plans.getPlansById([eligiblePlanId]);
    if (!sim?.dataPlan?.totalAllowance) throw new Error('The SIM could not be read');
    return sim.totalAllowance !== allowance;
  }

  return { rollData, options, isRolled };
}
