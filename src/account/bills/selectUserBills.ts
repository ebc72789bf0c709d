import type { BillsFragment, UserBillsQuery } from 'core/operations/userBills.generated';
import { formatDay } from 'helpers/format';
import { isNotEmpty } from 'helpers/values';

/**
 * Added to the customer's TV products, so that every list of them ends with an entry for changing
 * the package.
 */
const changeMyPackage = { type: 'NON_HARDWARE', catalogueProductId: 'zuviz3.tv.changeMyPackage' };

export function formatLatestBill(bills: readonly BillsFragment[]) {
  const { fromDate, toDate, paymentDueDate, total } = bills[0] ?? {};
  const [from, to] = [formatDay(fromDate), formatDay(toDate)];
  return {
    billingPeriod: from && to ? `${from} - ${to}` : '',
    paymentDueDate: formatDay(paymentDueDate) ?? '',
    total,
  };
}

export function selectUserBills({ me }: UserBillsQuery) {
  const { currency, type, bills, inventory, balance } = me?.billingAccount?.[0] ?? {};
  return {
    currency,
    type,
    bills,
    latestBill: formatLatestBill(bills ?? []),
    hasBills: isNotEmpty(bills),
    products: [...(inventory?.tv?.products ?? []), changeMyPackage],
    balance,
  };
}

export type UserBills = ReturnType<typeof selectUserBills>;
