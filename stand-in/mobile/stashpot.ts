import { inDays } from '../personas/dates';
import { type MobileAccount, type Transaction, wordAmount } from './account';

const increments = [1, 2, 3, 4, 5];

const today = () => inDays(0).slice(0, 10);

const addUp = (transactions: Transaction[]) =>
  Number(transactions.reduce((sum, { amount }) => sum + amount, 0).toFixed(3));

export const balanceOf = ({ stashpot }: MobileAccount) => addUp(stashpot);

export const listIncrements = (account: MobileAccount) =>
  increments.filter((amount) => amount <= balanceOf(account));

export const listEligibleSims = ({ sims }: MobileAccount) =>
  sims.filter(({ status, allowance }) => status === 'IS_ACTIVE' && allowance !== 'unlimited');

/** Returns the transactions, newest first. Each includes the balance after it. */
export const listTransactions = ({ stashpot }: MobileAccount) =>
  stashpot
    .map((transaction, index) => ({ ...transaction, balance: addUp(stashpot.slice(0, index + 1)) }))
    .reverse();

/** Moves saved data to a SIM. Returns false if that is not possible. */
export function roll(account: MobileAccount, simId: string, wordedAmount: string) {
  const receiver = listEligibleSims(account).find(({ id }) => id === simId);
  const amount = listIncrements(account).find((offered) => wordAmount(offered) === wordedAmount);
  if (!receiver || !amount) return false;

  receiver.rolledIn += amount;
  account.stashpot.push({ simId, day: today(), type: 'ROLLED_TO_PLAN', amount: -amount });
  return true;
}

/** Exchanges saved data for a reward. Returns false if the balance is too low. */
export function spend(account: MobileAccount, amount: number) {
  if (amount > balanceOf(account)) return false;
  account.stashpot.push({ day: today(), type: 'REWARD', amount: -amount });
  return true;
}
