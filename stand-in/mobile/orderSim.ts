import type { Persona } from '../personas/persona';
import { sim } from './account';

/** A SIM has been bought. It waits to be activated, and a first one opens a mobile account. */
export function orderSim({ id, locale, me, mobile }: Persona, allowance: number) {
  const count = mobile.sims.length + 1;
  const number = `${locale === 'en-IE' ? '02091429' : '077009009'}${String(count).padStart(2, '0')}`;
  mobile.sims.push(sim(`sim-${id}-${count}`, number, allowance, { status: 'IS_PREACTIVE' }));

  const accounts = me.billingAccount ?? [];
  if (accounts.some(({ type }) => type === 'mobile')) return;
  me.billingAccount = [
    ...accounts,
    {
      type: 'mobile',
      accountNumber: `9${number.slice(-8)}`,
      currency: locale === 'en-IE' ? 'EUR' : 'GBP',
      status: 'ACTIVE',
    },
  ];
}
