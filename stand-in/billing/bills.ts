import type { BillDescription, BillingAccount } from 'core/gateway/schema';
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { inDays } from '../personas/dates';
import { accounts, type Persona } from '../personas/persona';
import { addUp, getCharges } from './charges';

/** Returns the products that are billed to an account. */
export function getBilledProducts(account: Pick<BillingAccount, 'type'>, { me }: Persona) {
  const [, families = []] = accounts.find(([type]) => type === account.type) ?? [];
  return (me.portfolio?.products ?? []).filter((product) =>
    families.some((family) => family === product?.category),
  );
}

/** Returns the month that a bill covers: 0 is the current one, which began five days ago. */
export function getBillingPeriod(month: number) {
  const from = addMonths(inDays(-5), month);
  return { fromDate: from.toISOString(), toDate: addDays(addMonths(from, 1), -1).toISOString() };
}

/** Returns the bills of the last three months, newest first. New customers have none yet. */
export function listBills(account: BillingAccount, customer: Persona): BillDescription[] {
  const products = getBilledProducts(account, customer);
  const paidFor = products.filter((product) => getCharges([product]).length > 0);
  if (paidFor.every((product) => product?.isEarlyLife)) return [];

  return [0, -1, -2].map(getBillingPeriod).map((period) => ({
    ...period,
    paymentDueDate: addDays(period.fromDate, 14).toISOString(),
    total: addUp(getCharges(products)),
  }));
}
