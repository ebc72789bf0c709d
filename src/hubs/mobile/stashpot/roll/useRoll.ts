import { useReducer, useState } from 'react';
import type { RollParams } from '../../ground/params';
import { nextRollStatus, RollStatus } from './rollStatus';
import { useRollDataToPlan } from './useRollDataToPlan';
import { useReportFailedLoad } from './useRollReports';
import { useStashpotRollData } from './useStashpotRollData';

/** The one SIM and the one amount that ring, texts and request all go by. */
type Choice = {
  simId?: string;
  amount?: string;
  /** The SIMs that were offered, once a roll has been sent. */
  simIds?: readonly string[];
};

/** A roll from its first question to its outcome. */
export function useRoll(params: RollParams) {
  const { rollData, options } = useStashpotRollData(params);
  const [progress, tell] = useReducer(nextRollStatus, RollStatus.INITIAL);
  const [choice, setChoice] = useState<Choice>({});
  const [hasRestarted, setHasRestarted] = useState(false);
  const { send, isMoving } = useRollDataToPlan(tell);

  const { currentBalance, plans } = rollData.data ?? {};
  const mayRoll = rollData.data?.hasEnoughDataToRoll ?? true;
  const status = nextRollStatus(progress, mayRoll ? 'enough' : 'tooLittle');

  const { eligiblePlans = [], increments = [], problem } = options.data ?? {};
  const isRestricted = status === RollStatus.RESTRICTED;
  const simIds = choice.simIds ?? eligiblePlans;
  const sims = (isRestricted ? plans?.activeLimitedPlans : plans?.getPlansById(simIds)) ?? [];
  const sim = sims.find(({ id }) => id === (choice.simId ?? params.selectedSimId)) ?? sims[0];

  // Once a roll has been sent, nothing that arrives behind it takes its outcome away.
  const isChoosing = status === RollStatus.INITIAL;
  const isOffered = !isChoosing || increments.includes(choice.amount ?? '');
  const amount = (isOffered && choice.amount) || (increments[0] ?? '');
  // No options may only mean that too little is left, which the balance is about to say.
  const isDoubtful = rollData.isLoadingError || !!problem;
  const isBalanceAwaited = rollData.isPending || isMoving || (isDoubtful && rollData.isFetching);
  const isLoading = isChoosing && (isBalanceAwaited || options.isPending || options.isRefetching);
  const isBalanceLost = rollData.isLoadingError && !isBalanceAwaited;
  const hasFailed = isChoosing && (isBalanceLost || (!isLoading && (options.isError || !!problem)));

  useReportFailedLoad(hasFailed, {
    problem,
    isStashpotRollDataError: rollData.isLoadingError,
    isFetchRollOptionsError: options.isError,
    hasStashpotBalance: !!currentBalance?.trim(),
  });

  return {
    status,
    isLoading: isLoading && !hasFailed,
    hasFailed,
    /** The button that has brought the choice back is gone. */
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
      send(sim?.id, amount);
    },
    startAgain() {
      if (mayRoll) options.refetch();
      setChoice({});
      setHasRestarted(true);
      tell('restarted');
    },
  };
}

export type Roll = ReturnType<typeof useRoll>;
