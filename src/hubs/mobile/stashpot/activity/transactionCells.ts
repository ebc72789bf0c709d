import type { GetStashpotActivityQuery } from 'core/operations/mobile/getStashpotActivity.generated';
import { formatDate } from 'helpers/format';
import { isDefined } from 'helpers/values';
import { readCalendarDay } from '../../shared/calendarDay';

/** Returns the transactions in the gateway's order. Their amounts are in gigabytes. */
export const selectStashpotTransactions = ({ me }: GetStashpotActivityQuery) =>
  (me?.billingAccount?.[0]?.stashpot?.transactionHistory?.transactions ?? []).map((entry) => ({
    data: entry?.data,
    date: entry?.date,
    newBalanceValue: entry?.newBalanceValue,
  }));

export type Transaction = ReturnType<typeof selectStashpotTransactions>[number];

export type Cell = { text: string; spoken: string; testID: string };

function createDataCell(data: number): Cell {
  const size = Math.abs(data).toFixed(Number.isInteger(data) ? 0 : 2);
  const [sign, verb] = data < 0 ? ['-', 'removed'] : ['+', 'added'];
  return {
    text: `${sign}${size}GB`,
    spoken: `${size} gigabytes ${verb}`,
    testID: 'stashpot-roll-transaction-data-cell',
  };
}

function createDateCell(day: Date): Cell {
  const text = formatDate(day, 'dd MMM yy');
  return { text, spoken: text, testID: 'stashpot-roll-date-cell' };
}

const createBalanceCell = (balance: number): Cell => ({
  text: `${balance}GB`,
  spoken: `${balance} gigabytes remaining`,
  testID: 'stashpot-roll-balance-cell',
});

/** Returns the cells for data, date and balance. A cell without a value is undefined. */
export function createTableRow({ data, date, newBalanceValue }: Partial<Transaction>) {
  const day = readCalendarDay(date);
  return [
    isDefined(data) ? createDataCell(data) : undefined,
    day && createDateCell(day),
    isDefined(newBalanceValue) ? createBalanceCell(newBalanceValue) : undefined,
  ];
}
