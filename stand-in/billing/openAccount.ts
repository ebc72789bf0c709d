import type { BillingAccountType } from 'core/gateway/schema';
import type { Persona } from '../personas/persona';

/** Adds a billing account of this type, unless the customer already has one. */
export function openAccount(
  { me, locale }: Persona,
  type: BillingAccountType,
  accountNumber: string,
) {
  const accounts = me.billingAccount ?? [];
  if (accounts.some((account) => account.type === type)) return;
  const currency = locale === 'en-IE' ? 'EUR' : 'GBP';
  me.billingAccount = [...accounts, { type, accountNumber, currency, status: 'ACTIVE' }];
}
