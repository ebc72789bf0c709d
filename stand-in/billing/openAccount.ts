import type { BillingAccountType } from 'core/gateway/schema';
import type { Persona } from '../personas/persona';

/** The first purchase of a kind opens the account that it is billed to. */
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
