import type { Persona } from '../personas/persona';

/** An amount in the customer's own currency. */
export const money = (amount: number, customer?: Persona) =>
  `${customer?.locale === 'en-IE' ? '€' : '£'}${amount.toFixed(2)}`;
