import { logMessages } from 'config/copy/logMessages';
import {
  type FetchStashpotRollOptionsQuery,
  useFetchStashpotRollOptionsQuery,
} from 'core/operations/mobile/fetchStashpotRollOptions.generated';
import {
  type StashpotRollDataQuery,
  useStashpotRollDataQuery,
} from 'core/operations/mobile/mobile.generated';
import { isTrue } from 'helpers/values';
import { getPlans } from '../../ground/halfAnswers';
import { Plans } from '../../ground/Plans';
import type { RollParams } from '../../ground/params';

const messages = logMessages.stashpotRollData;

const selectStashpotRollData = (answer: StashpotRollDataQuery) => ({
  currentBalance: answer.mobile?.account?.stashpot?.currentBalance,
  hasEnoughDataToRoll: answer.mobile?.account?.stashpot?.hasEnoughDataToRoll === true,
  plans: new Plans(getPlans(answer)),
});

const isStringArray = (list: unknown): list is string[] =>
  Array.isArray(list) && list.length > 0 && list.every((item) => item && typeof item === 'string');

/** What may be chosen, or why nothing can be. */
function selectRollOptions({ mobile }: FetchStashpotRollOptionsQuery) {
  const { eligiblePlans, availableIncrements } = mobile?.account?.stashpot?.rollOptions ?? {};
  if (!eligiblePlans?.length) return { problem: messages.noEligiblePlans };
  if (!isStringArray(availableIncrements)) return { problem: messages.noAvailableIncrements };
  return { eligiblePlans, increments: availableIncrements };
}

/** The balance with the SIMs, and what may be rolled where. Both are asked for at each opening. */
export function useStashpotRollData({ hasEnoughDataToRoll, fromDeeplink }: RollParams) {
  const rollData = useStashpotRollDataQuery({}, { select: selectStashpotRollData, staleTime: 0 });

  // The caller's word lets both questions go out together.
  const callerSaysEnough = !fromDeeplink && isTrue(hasEnoughDataToRoll);
  const options = useFetchStashpotRollOptionsQuery(
    {},
    {
      select: selectRollOptions,
      enabled: callerSaysEnough || rollData.data?.hasEnoughDataToRoll === true,
      gcTime: 0,
    },
  );

  return { rollData, options };
}
