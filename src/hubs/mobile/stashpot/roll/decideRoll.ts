import { nextRollStatus, RollStatus } from './rollStatus';

export type Facts = {
  /** Where the customer is, going by what they have done. */
  progress: RollStatus;
  /** Another roll has been sent, perhaps from an earlier sheet, and has not ended. */
  isMoving: boolean;
  /** The balance and the SIMs, as `getLoadState` describes them. */
  balance: { isLoading: boolean; isError: boolean };
  isBalanceFetching: boolean;
  hasEnoughData: boolean;
  areOptionsFetching: boolean;
  /** The SIMs and amounts on offer could not be fetched, or there are none. */
  areOptionsUnusable: boolean;
};

/** Returns what the sheet shows. The first rule that holds wins. */
export function decideRoll(now: Facts) {
  const status = nextRollStatus(now.progress, now.hasEnoughData ? 'enough' : 'tooLittle');
  // Once a roll has been sent, no response that arrives later takes its outcome away.
  if (status !== RollStatus.INITIAL) return status;
  if (now.isMoving) return 'loading';
  if (now.balance.isError) return 'error';
  if (now.balance.isLoading || now.areOptionsFetching) return 'loading';
  // An empty list may just mean that the balance is too low, so wait for the balance first.
  if (now.areOptionsUnusable) return now.isBalanceFetching ? 'loading' : 'error';
  return status;
}
