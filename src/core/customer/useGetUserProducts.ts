import { useMemo, useState } from 'react';
import type { Portfolio } from './Portfolio';

const services = ['tv', 'broadband', 'zelt', 'mobile', 'talk', 'smartHome'] as const;

export type UserProduct = Exclude<(typeof services)[number], 'talk'>;

/** Talk counts as a second broadband. */
export const listUserProducts = (portfolio?: Portfolio): UserProduct[] =>
  services
    .filter((service) => portfolio?.[service] === true)
    .map((service) => (service === 'talk' ? 'broadband' : service));

/** The names of what the customer holds. While no portfolio is given, the last one counts. */
export function useGetUserProducts(portfolio?: Portfolio) {
  const [known, setKnown] = useState(portfolio);
  if (portfolio && portfolio !== known) setKnown(portfolio);
  return useMemo(() => listUserProducts(known), [known]);
}
