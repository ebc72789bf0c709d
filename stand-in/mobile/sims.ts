import type { MobilePlan } from 'core/gateway/schema';
import { settle } from '../highlights/raised';
import type { Persona } from '../personas/persona';
import { type Sim, wordAmount } from './account';
import { describeDownload } from './eSimProfiles';

export const findSim = ({ mobile }: Persona, id: string | null | undefined) =>
  mobile.sims.find((sim) => sim.id === id);

export const waitsForInstallation = ({ status, kind }: Sim) =>
  status === 'IS_PREACTIVE' && kind !== 'card';

/** Called when a SIM was installed, or activated on the site. */
export function activateSim(customer: Persona, sim: Sim) {
  sim.status = 'IS_ACTIVE';
  // The card must have arrived.
  customer.orders = customer.orders.filter(({ title }) => title !== `${sim.allowance}GB SIM plan`);
  if (!customer.mobile.sims.some(waitsForInstallation)) settle(customer, 'INSTALL_ESIM');
}

const describeProfile = (sim: Sim) => ({
  type: sim.kind === 'card' ? 'pSIM' : 'eSIM',
  fulfilmentMethod: sim.kind === 'seamlessESim' ? 'SEAMLESS' : 'UNKNOWN',
  status: waitsForInstallation(sim) ? 'AVAILABLE_FOR_INSTALLATION' : 'INSTALLED',
  ...(sim.kind !== 'card' && describeDownload(sim)),
});

function describeData({ status, allowance, rolledIn, used }: Sim): MobilePlan {
  const plan = (baseAllowance: string, totalAllowance: string) => [
    { status: { primary: status }, baseAllowance, totalAllowance },
  ];
  if (allowance === 'unlimited') return { dataPlans: plan('Unlimited', 'Unlimited') };

  const total = allowance + rolledIn;
  const percentageUsed = Math.round((used / total) * 100);
  const remaining = wordAmount(total - used);
  return {
    dataPlans: plan(wordAmount(allowance), wordAmount(total)),
    usage: { data: [{ remaining, percentageUsed, percentageRemaining: 100 - percentageUsed }] },
  };
}

export const describePlan = (sim: Sim) => ({
  id: sim.id,
  status: { primary: sim.status },
  friendlyName: sim.name,
  phoneNumber: sim.number,
  sim: describeProfile(sim),
  availableSim: waitsForInstallation(sim) ? describeProfile(sim) : null,
  ...describeData(sim),
});
