import type { Persona } from '../personas/persona';

/** Formats an amount in the customer's currency. */
export const money = (amount: number, customer?: Persona) =>
  `${customer?.locale === 'en-IE' ? '€' : '£'}${amount.toFixed(2)}`;

/** Formats an amount in the customer's currency, without pence if the amount is round. */
export const shortMoney = (amount: number, customer?: Persona) =>
  money(amount, customer).replace('.00', '');
