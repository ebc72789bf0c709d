import type { CustomerPortfolioProduct } from 'core/gateway/schema';

type Charge = { name: string; amount: number };

/** Returns the monthly price of each product that has one. */
export const getCharges = (products: readonly (CustomerPortfolioProduct | null)[]) =>
  products.flatMap((product): Charge[] => {
    const amount = Number(/[\d.]+/.exec(product?.subcopies?.[0]?.text ?? '')?.[0]);
    return amount ? [{ name: product?.billName ?? '', amount }] : [];
  });

export const addUp = (charges: readonly Charge[]) =>
  charges.reduce((sum, { amount }) => sum + amount, 0);
