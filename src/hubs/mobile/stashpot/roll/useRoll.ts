import { getLoadState } from 'core/loading/getLoadState';
import { useReducer, useState } from 'react';
import type { RollParams } from '../../shared/params';
import { decideRoll } from './decideRoll';
import { nextRollStatus, RollStatus } from './rollStatus';
import { useRollDataToPlan } from './useRollDataToPlan';
import { useReportFailedLoad } from './useRollReports';
import { useStashpotRollData } from './useStashpotRollData';

/** The selected SIM and amount. They determine the ring, the text and the request. */
type Choice = { simId?: string; amount?: string };

/** The state and actions of a roll, from the choice of a SIM and an amount to the result. */
export function useRoll(params: RollParams) {
  const { rollData, options, isBalanceOutdated, fetchBalance } = useStashpotRollData(params);
  const [progress, dispatch] = useReducer(nextRollStatus, RollStatus.INITIAL);
  const [choice, setChoice] = useState<Choice>({});
  const [hasRestarted, setHasRestarted] = useState(false);
  const { send, canRoll, isMoving, isChecking } = useRollDataToPlan({
    fetchBalance,
    onRolled({ simId, amount }) {
      // The roll may have been sent before this sheet was opened.
      setChoice({ simId, amount });
      dispatch('confirmed');
    },
    onFailed: () => dispatch('failed'),
  });

  const { currentBalance, plans, hasEnoughDataToRoll = true } = rollData.data ?? {};
  const { eligiblePlans = [], increments = [], problem } = options.data ?? {};
  const view = decideRoll({
    progress,
    isMoving,
    balance: getLoadState(rollData),
    isBalanceFetching: rollData.isFetching,
    isBalanceOutdated,
    hasEnoughData: hasEnoughDataToRoll,
    areOptionsFetching: options.isPending || options.isFetching,
    areOptionsUnusable: options.isError || !!problem,
  });
  const isLoading = view === 'loading';
  const hasFailed = view === 'error';
  const status = isLoading || hasFailed ? RollStatus.INITIAL : view;
  const isChoosing = status === RollStatus.INITIAL;
  const isOver = status === RollStatus.SUCCESS || status === RollStatus.FAILED;

  // The SIM of a roll stays visible, even if too little data is left to offer another roll.
  const simIds = isChoosing ? eligiblePlans : [...eligiblePlans, choice.simId ?? ''];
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
    /** True while it is unknown whether the last roll was made. */
    isChecking: isChecking || (isLoading && isMoving),
    /** A dash in place of a balance from before the last roll. */
    balance: isBalanceOutdated && isOver ? '–' : currentBalance || '0MB',
    sims,
    sim,
    increments,
    amount,
    chooseSim: (simId: string) => setChoice((before) => ({ ...before, simId })),
    chooseAmount: (next: string) => setChoice((before) => ({ ...before, amount: next })),
    roll() {
      if (!isChoosing) return;
      if (!sim?.id || !canRoll) return dispatch('failed');
      setChoice({ simId: sim.id, amount });
      dispatch('sent');
      send({ simId: sim.id, amount, balance: currentBalance });
    },
    startAgain() {
      rollData.refetch();
      if (hasEnoughDataToRoll) options.refetch();
      setChoice({});
      setHasRestarted(true);
      dispatch('restarted');
    },
  };
}

export type Roll = ReturnType<typeof useRoll>;
