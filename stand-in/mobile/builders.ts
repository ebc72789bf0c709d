import { inDays } from '../personas/dates';
import type { Handset, Transaction } from './account';

// Functions that build the sample customers' SIMs, handsets and saved data.

export const dayAgo = (days: number) => inDays(-days).slice(0, 10);

/**
 * Returns a transaction for data that was left over at the end of a month. The last month ended
 * five days ago.
 */
export const saved = (monthsAgo: number, simId: string, amount: number): Transaction => ({
  simId,
  day: dayAgo(5 + Math.round(monthsAgo * 30.4)),
  type: 'SAVED',
  amount,
});

export const rolled = (daysAgo: number, simId: string, amount: number): Transaction => ({
  simId,
  day: dayAgo(daysAgo),
  type: 'ROLLED_TO_PLAN',
  amount: -amount,
});

export const handset = (id: string, model: string, details: Partial<Handset>): Handset => ({
  id,
  manufacturer: 'Halden',
  model,
  colour: 'Graphite',
  status: 'IS_ACTIVE',
  paymentsMade: 4,
  monthly: 24,
  ...details,
});
