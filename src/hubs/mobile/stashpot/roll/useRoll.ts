import { getLoadState } from 'core/loading/getLoadState';
import { useIsOutdated } from 'core/loading/useIsOutdated';
import { useStashpotRollDataQuery } from 'core/operations/mobile/mobile.generated';
import { useReducer, useState } from 'react';
import type { RollParams } from '../../shared/params';
import { decideRoll } from './decideRoll';
import { nextRollStatus, RollStatus } from './rollStatus';
import { useLostRoll } from './useLostRoll';
import { useRollDataToPlan } from './useRollDataToPlan';
import { useReportFailedLoad } from './useRollReports';
import { useStashpotRollData } from './useStashpotRollData';

const balanceKey = useStashpotRollDataQuery.getKey({});

/** The selected SIM and amount. They determine the ring, the text and the request. */
type Choice = {
  simId?: string;
  amount?: string;
  /** The SIMs that were on offer when the roll was sent. */
  simIds?: readonly string[];
};

/** The state and actions of a roll, from the choice of a SIM and an amount to the result. */
export function useRoll(params: RollParams) {
  const { rollData, options, isRolled } = useStashpotRollData(params);
  const [progress, dispatch] = useReducer(nextRollStatus, RollStatus.INITIAL);
  const [choice, setChoice] = useState<Choice>({});
  const [hasRestarted, setHasRestarted] = useState(false);
  const { send, isMoving } = useRollDataToPlan(dispatch, isRolled);
  const lostRoll = useLostRoll(isRolled, ({ eligiblePlanId, amount }) => {
    setChoice({ simId: eligiblePlanId, amount, simIds: [eligiblePlanId] });
    dispatch('found');
  });

  const { currentBalance, plans, hasEnoughDataToRoll = true } = rollData.data ?? {};
  const { eligiblePlans = [], increments = [], problem } = options.data ?? {};
  const view = decideRoll({
    progress,
    isMoving: isMoving || lostRoll.isSearching,
    balance: getLoadState(rollData),
    isBalanceFetching: rollData.isFetching,
    isBalanceOutdated: useIsOutdated(balanceKey),
    hasEnoughData: hasEnoughDataToRoll,
    areOptionsFetching: options.isPending || options.isFetching,
    areOptionsUnusable: options.isError || !!problem,
  });
  const isLoading = view === 'loading';
  const hasFailed = view === 'error';
  const status = isLoading || hasFailed ? RollStatus.INITIAL : view;
  const isChoosing = status === RollStatus.INITIAL;

  const simIds = choice.simIds ?? eligiblePlans;
  const isRestricted = status === RollStatus.RESTRICTED;
  const sims = (isRestricted ? plans?.activeLimitedPlans : plans?.getPlansById(simIds)) ?? [];
  const sim = sims.find(({ id }) => id === (choice.simId ?? params.selectedSimId)) ?? sims[0];
  // If the selected amount is no longer on offer, selects the first one that is. Once a roll has
  // been sent, its amount stays selected.
  const isOffered = !isChoosing || increments.includes(choice.amount ?? '');
  const amount = (isOffered && choice.amount) || (increments[0] ?? '');

  useReportFailedLoad(hasFailed, {
    problem,
    isStashpotRollDataError: rollData.isLoadingError,
    isFetchRollOptionsError: options.isError,
    hasStashpotBalance: !!currentBalance?.trim(),
  });

  return {
    status,
    isLoading,
    hasFailed,
    /**
     * True once the customer has started another roll. The sheet then moves the focus to its
     * heading, because the button that had the focus is gone.
     */
    isChoosingAgain: isChoosing && hasRestarted,
    balance: currentBalance || '0MB',
    sims,
    sim,
    increments,
    amount,
    chooseSim: (simId: string) => setChoice((before) => ({ ...before, simId })),
    chooseAmount: (next: string) => setChoice((before) => ({ ...before, amount: next })),
    roll() {
      if (!isChoosing) return;
      setChoice({ simId: sim?.id, amount, simIds });
      send(sim, amount);
    },
    startAgain() {
      lostRoll.search();
      rollData.refetch();
      if (hasEnoughDataToRoll) options.refetch();
      setChoice({});
      setHasRestarted(true);
      dispatch('restarted');
    },
  };
}

export type Roll = ReturnType<typeof useRoll>;
