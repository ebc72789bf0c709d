import type { Persona } from '../personas/persona';

/** Formats an amount in the customer's currency. */
export const money = (amount: number, customer?: Persona) =>
  `${customer?.locale === 'en-IE' ? '€' : '£'}${amount.toFixed(2)}`;
