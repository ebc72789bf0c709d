import { openAccount } from '../billing/openAccount';
import type { Persona } from '../personas/persona';
import { sim } from './account';

/**
 * Adds a newly bought SIM, which the customer has to activate. Opens a mobile billing account if
 * the customer has none.
 */
export function orderSim(customer: Persona, allowance: number) {
  const { id, locale, mobile } = customer;
  const count = mobile.sims.length + 1;
  const number = `${locale === 'en-IE' ? '02091429' : '077009009'}${String(count).padStart(2, '0')}`;
  mobile.sims.push(sim(`sim-${id}-${count}`, number, allowance, { status: 'IS_PREACTIVE' }));
  openAccount(customer, 'mobile', `9${number.slice(-8)}`);
}
