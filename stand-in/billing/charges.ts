import type { CustomerPortfolioProduct } from 'core/gateway/schema';

type Charge = { name: string; amount: number };

/** Customers start to pay on the day that a product's service begins. */
const hasStarted = ({ status, thirdPartyActivationStatus }: CustomerPortfolioProduct) =>
  status !== 'PREACTIVE' && thirdPartyActivationStatus !== 'AWAITING_ACTIVATION';

/** Returns the monthly price of each product that is charged. */
export const getCharges = (products: readonly (CustomerPortfolioProduct | null)[]) =>
  products.flatMap((product): Charge[] => {
    if (!product || !hasStarted(product)) return [];
    const amount = Number(/[\d.]+/.exec(product.subcopies?.[0]?.text ?? '')?.[0]);
    return amount ? [{ name: product.billName ?? '', amount }] : [];
  });

export const addUp = (charges: readonly Charge[]) =>
  charges.reduce((sum, { amount }) => sum + amount, 0);
