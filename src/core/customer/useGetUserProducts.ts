import { useMemo, useState } from 'react';
import type { Portfolio } from './Portfolio';

const services = ['tv', 'broadband', 'zelt', 'mobile', 'talk', 'smartHome'] as const;

export type UserProduct = Exclude<(typeof services)[number], 'talk'>;

/** Talk is listed as "broadband", so that name can appear twice. */
export const listUserProducts = (portfolio?: Portfolio): UserProduct[] =>
  services
    .filter((service) => portfolio?.[service] === true)
    .map((service) => (service === 'talk' ? 'broadband' : service));

/**
 * Returns the names of the customer's services. While the portfolio is undefined, returns those of
 * the last known portfolio.
 */
export function useGetUserProducts(portfolio?: Portfolio) {
  const [known, setKnown] = useState(portfolio);
  if (portfolio && portfolio !== known) setKnown(portfolio);
  return useMemo(() => listUserProducts(known), [known]);
}
