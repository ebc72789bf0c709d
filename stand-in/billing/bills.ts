import type { BillDescription, BillingAccount } from 'core/gateway/schema';
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { inDays } from '../personas/dates';
import { accounts, type Persona } from '../personas/persona';
import type { Holding } from '../personas/products';

type Charge = { name: string; amount: number; isNew: boolean };

/** Customers start to pay on the day that a product's service begins. */
const hasStarted = ({ status, thirdPartyActivationStatus }: Holding) =>
  status !== 'PREACTIVE' && thirdPartyActivationStatus !== 'AWAITING_ACTIVATION';

function chargeFor(product: Holding): Charge[] {
  const amount = Number(/[\d.]+/.exec(product.subcopies?.[0]?.text ?? '')?.[0]);
  if (!hasStarted(product) || !amount) return [];
  return [{ name: product.billName ?? '', amount, isNew: !!product.isEarlyLife }];
}

/**
 * Returns the charges on the latest bill of an account, or of all accounts together. New customers
 * have no bill yet.
 */
export const listCharges = ({ billed }: Persona, account?: BillingAccount['type']) =>
  accounts.flatMap(([type, families]) => {
    if (account && account !== type) return [];
    const products = billed.filter(({ productType }) => families.includes(productType));
    const charges = products.flatMap(chargeFor);
    return charges.every(({ isNew }) => isNew) ? [] : charges;
  });

export const addUp = (charges: readonly Charge[]) =>
  charges.reduce((sum, { amount }) => sum + amount, 0);

/** Returns the month that a bill covers: 0 is the current one, which began five days ago. */
export function getBillingPeriod(month: number) {
  const from = addMonths(inDays(-5), month);
  return { fromDate: from.toISOString(), toDate: addDays(addMonths(from, 1), -1).toISOString() };
}

/** Returns the bills of the last three months, newest first. */
export function listBills({ type }: BillingAccount, customer: Persona): BillDescription[] {
  const charges = listCharges(customer, type);
  if (charges.length === 0) return [];

  return [0, -1, -2].map(getBillingPeriod).map((period) => ({
    ...period,
    paymentDueDate: addDays(period.fromDate, 14).toISOString(),
    total: addUp(charges),
  }));
}
