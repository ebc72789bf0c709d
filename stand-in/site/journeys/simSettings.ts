import { type Sim, wordAmount } from '../../mobile/account';
import { facts, field, form, type Link, notice, rows, steps } from '../blocks';
import { type Journey, redirectTo } from '../journey';
import { links } from '../links';
import { aboutSim, forSim } from './forSim';

const overview = (id: string) => `/productsettings/mobile/sim/${id}`;
const plan = (id: string) => `/sim/${id}/plan-data-settings`;
const switching = (id: string) => `/sim/${id}/switching-number`;
const roaming = (id: string) => `/sim/${id}/manage-roaming`;

const settings = ({ id }: Sim): Link[] => [
  { title: 'Plan and data', text: 'What you’ve used', to: plan(id), picture: 'stashpotSpot' },
  { title: 'Keep your number', text: 'Bring it over', to: switching(id), picture: 'phoneSpot' },
  { title: 'Roaming', text: 'Your plan abroad', to: roaming(id), picture: 'ticketSpot' },
  {
    title: 'Replace your SIM',
    text: 'With a card or an eSIM',
    to: `${overview(id)}/replacement-sim`,
    picture: 'simSpot',
  },
];

const warnings: Partial<Record<Sim['status'], string>> = {
  IS_RESTRICTED: 'This SIM has reached its spending cap. Call us to lift it.',
  IS_PENDING_CANCEL: 'This SIM works until the end of your billing month.',
  IS_CEASED: 'This SIM has been cancelled.',
};

export const simSettings: Journey = {
  [overview(':id')]: forSim(({ sim }) => {
    const warning = warnings[sim.status];
    return {
      title: sim.name ?? 'Your SIM',
      picture: 'manageSimSpot',
      content: warning
        ? [notice(warning, 'bad'), aboutSim(sim), rows([links.call, links.mobileHelp])]
        : [aboutSim(sim), rows(settings(sim))],
    };
  }),

  [plan(':id')]: forSim(({ sim }) => ({
    title: 'Plan and data',
    picture: 'stashpotSpot',
    content: [
      aboutSim(sim),
      facts([
        ['Rolled in this month', wordAmount(sim.rolledIn)],
        ['Used so far', wordAmount(sim.used)],
      ]),
      form(
        { to: plan(sim.id), submit: 'Save name' },
        field({ name: 'name', label: 'Name this SIM', value: sim.name }),
      ),
    ],
  })),
  [`POST ${plan(':id')}`]: forSim(({ sim, form: sent }) => {
    sim.name = sent.get('name')?.trim() || sim.name;
    return redirectTo(plan(sim.id));
  }),

  [switching(':id')]: forSim(({ customer }) => ({
    title: 'Keep your number',
    lead: 'It takes one call and one working day.',
    picture: 'phoneSpot',
    content: [
      steps([
        ...(customer.locale === 'en-IE'
          ? ['Call us with your old number.']
          : ['Text PAC to 65075 from your old SIM.', 'Call us with the code you get back.']),
        'We’ll text you when your number has moved.',
      ]),
      rows([links.call]),
    ],
  })),

  [roaming(':id')]: forSim(({ sim }) => ({
    title: 'Roaming',
    lead: 'Use your calls, texts and data in 55 destinations.',
    picture: 'ticketSpot',
    content: [
      notice(`Roaming is ${sim.isRoaming ? 'on' : 'off'} for ${sim.number}.`),
      form({ to: roaming(sim.id), submit: `Switch roaming ${sim.isRoaming ? 'off' : 'on'}` }),
    ],
  })),
  [`POST ${roaming(':id')}`]: forSim(({ sim }) => {
    sim.isRoaming = !sim.isRoaming;
    return redirectTo(roaming(sim.id));
  }),

  '/ie/mobile/coverage': () => ({
    title: 'Our coverage',
    lead: 'Of the people in each province, this many have our signal at home.',
    picture: 'mountains',
    content: facts([
      ['Leinster', '99.8%'],
      ['Munster', '99.3%'],
      ['Ulster', '98.6%'],
      ['Connacht', '98.4%'],
    ]),
  }),
};
