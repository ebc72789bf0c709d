import { wordAmount } from '../../mobile/account';
import { balanceOf, listEligibleSims, listIncrements, roll, spend } from '../../mobile/stashpot';
import type { Persona } from '../../personas/persona';
import type { PictureName } from '../../pictures';
import { button, choices, facts, form, notice, paragraph, rows, section } from '../blocks';
import { forCustomer, type Journey, redirectTo, type Step } from '../journey';
import { shortMoney } from '../money';

const HOME = '/hub/mobile/stashpot';
const REWARDS = `${HOME}/rewards`;

type Shelf = {
  title: string;
  picture: PictureName;
  spot: PictureName;
  /**
   * The name of each reward, the gigabytes that it costs, and the amount that the customer saves.
   */
  rewards: [product: string, gigabytes: number, saving: number][];
};

const shelves: Record<string, Shelf> = {
  devices: {
    title: 'Phones',
    picture: 'newPhones',
    spot: 'phoneSpot',
    rewards: [
      ['Halden Arc 10', 15, 30],
      ['Halden Arc 9', 10, 20],
      ['Halden Arc 10 Pro', 25, 50],
    ],
  },
  tablets: {
    title: 'Tablets',
    picture: 'newTablet',
    spot: 'tabletSpot',
    rewards: [
      ['Halden Slate', 10, 20],
      ['Halden Slate Max', 20, 40],
    ],
  },
  accessories: {
    title: 'Accessories',
    picture: 'accessories',
    spot: 'headphonesSpot',
    rewards: [
      ['Tempo headphones', 5, 10],
      ['Tempo speaker', 2, 4],
      ['Halden Watch', 10, 20],
    ],
  },
};

const saved = ({ mobile }: Persona) => `You’ve saved ${wordAmount(balanceOf(mobile))}.`;

/** Returns a notice about the form that was sent last. */
function outcome({ searchParams }: URL, done: string) {
  if (searchParams.has('done')) return [notice(done)];
  return searchParams.has('refused') ? [notice('You haven’t saved enough for that.', 'bad')] : [];
}

const backTo = (path: string, isDone: boolean) =>
  redirectTo(`${path}?${isDone ? 'done' : 'refused'}`);

const mayRoll = ({ refused }: Persona) => !refused.includes('CAN_ROLL_STASHPOT');

function rollForm(customer: Persona) {
  const sims = listEligibleSims(customer.mobile);
  const amounts = listIncrements(customer.mobile).map(wordAmount);
  if (sims.length === 0) return paragraph('Your data is unlimited, so there’s nothing to top up.');
  if (!mayRoll(customer)) return paragraph('Only the account holder can roll data to a SIM.');
  if (amounts.length === 0) return paragraph('You can roll data once you’ve saved 1GB.');

  return form(
    { to: HOME, submit: 'Roll data' },
    choices(
      'Which SIM?',
      'sim',
      sims.map(({ id, name, number }) => ({ value: id, title: name ?? number })),
    ),
    choices(
      'How much?',
      'amount',
      amounts.map((value) => ({ value, title: value })),
    ),
  );
}

/** Offers the rewards that the customer can afford, and lists the others below. */
function offerRewards(customer: Persona, path: string, rewards: Shelf['rewards']) {
  const balance = balanceOf(customer.mobile);
  const inReach = rewards.filter(([, gigabytes]) => gigabytes <= balance);
  const later = rewards.filter(([, gigabytes]) => gigabytes > balance);
  return [
    ...(inReach.length > 0
      ? [
          form(
            { to: path, submit: 'Swap my data' },
            choices(
              'Choose your reward',
              'product',
              inReach.map(([product, gigabytes, saving]) => ({
                value: product,
                title: product,
                text: `${shortMoney(saving, customer)} off for ${gigabytes}GB`,
              })),
            ),
          ),
        ]
      : []),
    ...(later.length > 0
      ? [
          section(
            'Keep saving for',
            facts(
              later.map(([product, gigabytes, saving]) => [
                `${shortMoney(saving, customer)} off the ${product}`,
                `${wordAmount(gigabytes - balance)} to go`,
              ]),
            ),
          ),
        ]
      : []),
  ];
}

function shelfSteps([name, { title, picture, rewards }]: [string, Shelf]): [string, Step][] {
  const path = `${REWARDS}/${name}`;
  const show = forCustomer(({ customer, url }) => ({
    title,
    lead: saved(customer),
    picture,
    content: [
      ...outcome(url, 'It’s yours. We’ve emailed you the voucher.'),
      ...offerRewards(customer, path, rewards),
    ],
  }));
  const take = forCustomer(({ customer, form: sent }) => {
    const [, gigabytes] = rewards.find(([product]) => product === sent.get('product')) ?? [];
    return backTo(path, !!gigabytes && spend(customer.mobile, gigabytes));
  });
  return [
    [path, show],
    [`POST ${path}`, take],
  ];
}

export const stashpot: Journey = {
  [HOME]: forCustomer(({ customer, url }) => ({
    title: 'Your Stashpot',
    lead: 'Data you don’t use lands here at the end of each month.',
    picture: 'stashpotSpot',
    content: [
      ...outcome(url, 'Done. The data is ready to use.'),
      facts([['Saved', wordAmount(balanceOf(customer.mobile))]]),
      rollForm(customer),
      button('See rewards', REWARDS, 'secondary'),
    ],
  })),
  [`POST ${HOME}`]: forCustomer(({ customer, form: sent }) =>
    backTo(
      HOME,
      mayRoll(customer) && roll(customer.mobile, sent.get('sim') ?? '', sent.get('amount') ?? ''),
    ),
  ),

  [REWARDS]: () => ({
    title: 'Stashpot Rewards',
    lead: 'Swap your spare data for money off.',
    picture: 'stashpotRewards',
    content: rows(
      Object.entries(shelves).map(([name, { title, spot }]) => ({
        title,
        to: `${REWARDS}/${name}`,
        picture: spot,
      })),
    ),
  }),
  ...Object.fromEntries(Object.entries(shelves).flatMap(shelfSteps)),
};
