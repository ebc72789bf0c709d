import { MobileStashpotActivityType } from 'core/gateway/schema';
import type { GetStashpotActivityQuery } from 'core/operations/mobile/getStashpotActivity.generated';

export type RollChoice = {
  simId: string;
  amount: string;
  /** The balance that the customer saw. */
  balance?: string | null;
};

const toGigabytes = (amount: string) => Number.parseFloat(amount) / (/mb/i.test(amount) ? 1000 : 1);

/**
 * Returns for each transaction of the Stashpot whether it rolled this amount into this SIM, newest
 * first.
 */
export const matchRolls = ({ me }: GetStashpotActivityQuery, { simId, amount }: RollChoice) =>
  (me?.billingAccount?.[0]?.stashpot?.transactionHistory?.transactions ?? []).map(
    (entry) =>
      entry?.serviceInstanceId === simId &&
      entry.activityType === MobileStashpotActivityType.RolledToPlan &&
      -(entry.data ?? 0) === toGigabytes(amount),
  );

/** True if the balance has fallen by this amount. It also changes when data is saved or spent. */
export function isDeducted({ balance, amount }: RollChoice, newBalance: RollChoice['balance']) {
  const rolled = toGigabytes(amount);
  const difference = toGigabytes(balance || '0MB') - toGigabytes(newBalance || '0MB');
  // Balances are rounded.
  return Math.abs(difference - rolled) < rolled / 10;
}
