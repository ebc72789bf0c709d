import { nextRollStatus, RollStatus } from './rollStatus';

export type Facts = {
  /** The status after the customer's actions so far. */
  progress: RollStatus;
  /** True while the result of an earlier roll is awaited, for example from a sheet that was closed. */
  isMoving: boolean;
  /** The load state of the balance and the SIMs, as `getLoadState` returns it. */
  balance: { isLoading: boolean; isError: boolean };
  isBalanceFetching: boolean;
  /** True if the balance has not been fetched since the last roll, or since the app started. */
  isBalanceOutdated: boolean;
  hasEnoughData: boolean;
  areOptionsFetching: boolean;
  /** True if the SIMs and amounts on offer could not be fetched, or if there are none. */
  areOptionsUnusable: boolean;
};

/** Returns what the sheet shows. The first rule that holds wins. */
export function decideRoll(now: Facts) {
  const status = nextRollStatus(now.progress, now.hasEnoughData ? 'enough' : 'tooLittle');
  // Once a roll has been sent, its result stays visible, whatever later responses contain.
  if (status !== RollStatus.INITIAL) return status;
  if (now.isMoving) return 'loading';
  if (now.balance.isError) return 'error';
  if (now.balance.isLoading || now.areOptionsFetching) return 'loading';
  if (now.isBalanceOutdated) return now.isBalanceFetching ? 'loading' : 'error';
  // An empty list may just mean that the balance is too low, so wait for the balance first.
  if (now.areOptionsUnusable) return now.isBalanceFetching ? 'loading' : 'error';
  return status;
}
