import { useQueryClient } from '@tanstack/react-query';
import { logMessages } from 'config/copy/logMessages';
import { useIsVisible } from 'core/gateway/cache/useIsVisible';
import { PartialResponse } from 'core/gateway/completeResponse';
import { refetchNow } from 'core/loading/refetchNow';
import { useIsOutdated } from 'core/loading/useIsOutdated';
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

const messages = logMessages.stashpotRollData;
const balanceKey = useStashpotRollDataQuery.getKey({});

/** True for a partial response that has the balance, while the data of a SIM is missing. */
const hasBalance = (failure: unknown) =>
  failure instanceof PartialResponse && failure.hasAll('mobile.account');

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
  const queryClient = useQueryClient();
  const rollData = useStashpotRollDataQuery({}, { select: selectStashpotRollData, staleTime: 0 });

  // If the caller says that there is enough data, both requests can start at the same time.
  const callerSaysEnough = !fromDeeplink && isTrue(hasEnoughDataToRoll);
  const isVisible = useIsVisible();
  const options = useFetchStashpotRollOptionsQuery(
    {},
    {
      select: selectRollOptions,
      enabled: isVisible && (callerSaysEnough || rollData.data?.hasEnoughDataToRoll === true),
      gcTime: 0,
      // Without a subscription, the response would be discarded while the activity covers the sheet.
      // `isVisible` keeps the covered sheet from sending requests.
      subscribed: true,
    },
  );

  const isOutdated = useIsOutdated(balanceKey);
  return {
    rollData,
    options,
    /** True if the balance has not been fetched since the last roll, or since the app started. */
    isBalanceOutdated: isOutdated && !hasBalance(rollData.error),
    /** Refetches everything, and rejects if the balance cannot be read. */
    async fetchBalance() {
      await refetchNow(rollData).catch((failure) => {
        if (!hasBalance(failure)) throw failure;
      });
      return queryClient.getQueryData<StashpotRollDataQuery>(balanceKey)?.mobile?.account?.stashpot
        ?.currentBalance;
    },
  };
}
