import { holds } from '../../personas/holds';
import type { Persona } from '../../personas/persona';
import { callScreening } from '../../personas/products';
import { choices, facts, field, form, notice, quietForm, rows, section, ticks } from '../blocks';
import { forCustomer, type Journey, type Page, redirectTo } from '../journey';
import { links } from '../links';

const pin = links.tvPin.to;
const screening = '/myaccount/bb-and-talk/talk-bastel';
const startScreening = '/shop/choose/talk-bastel/activate';

const saved = notice('Saved. It takes effect within a few minutes.');

type Options = Parameters<typeof choices>[2];

/** A page on which the customer selects one option. */
function choose(path: string, page: Page, legend: string, options: Options): Journey {
  const chosen = new WeakMap<Persona, string>();
  return {
    [path]: forCustomer(({ customer, url }) => ({
      ...page,
      content: [
        ...(url.searchParams.has('saved') ? [saved] : []),
        quietForm(
          { to: path, submit: 'Save' },
          choices(legend, 'choice', options, chosen.get(customer)),
        ),
      ],
    })),
    [`POST ${path}`]: forCustomer(({ customer, form: sent }) => {
      chosen.set(customer, sent.get('choice') ?? '');
      return redirectTo(`${path}?saved`);
    }),
  };
}

const askForPin = (...news: ReturnType<typeof notice>[]): Page => ({
  title: 'Your TV PIN',
  lead: 'It guards purchases, and programmes that aren’t for younger eyes. Forgotten it? Just choose a new one.',
  picture: 'padlockSpot',
  content: [
    ...news,
    form(
      { to: pin, submit: 'Change my PIN' },
      field({ name: 'pin', label: 'New PIN', hint: 'Four digits', type: 'password' }),
    ),
  ],
});

/** The pages that the tiles of "Product Settings" open. */
export const productSettings: Journey = {
  [pin]: forCustomer(({ url }) => (url.searchParams.has('saved') ? askForPin(saved) : askForPin())),

  [`POST ${pin}`]: forCustomer(({ form: sent }) =>
    /^\d{4}$/.test(sent.get('pin') ?? '')
      ? redirectTo(`${pin}?saved`)
      : askForPin(notice('A PIN has exactly four digits.', 'bad')),
  ),

  '/myaccount/tv/manage-devices': forCustomer(({ customer }) => ({
    title: 'Your TV equipment',
    lead: 'Everything that’s signed in to your Orvo TV.',
    picture: 'tvSpot',
    content: [
      facts(
        (customer.me.portfolio?.products ?? [])
          .filter((product) => /STB_|BRIO|ZEMBA|PUCK/.test(product?.reference ?? ''))
          .map((product) => [
            product?.billName ?? '',
            product?.device?.isPrimary ? 'Main room' : 'Extra room',
          ]),
      ),
      section('Something not right?', rows([links.tvHelp, links.call])),
    ],
  })),

  ...choose(
    '/myaccount/bb-and-talk/broadband-bastel',
    {
      title: 'Filter websites',
      lead: 'One setting for every device at home.',
      picture: 'shieldSpot',
    },
    'Who uses your broadband?',
    [
      { value: 'adults', title: 'Adults only', text: 'Blocks only scams and viruses' },
      { value: 'teens', title: 'Teenagers too', text: 'Also blocks adult sites and gambling' },
      { value: 'children', title: 'Young children', text: 'Also blocks social media and chat' },
    ],
  ),

  ...choose(
    screening,
    { title: 'Call screening is on', lead: 'You decide who gets through.', picture: 'talkSpot' },
    'Who has to say their name first?',
    [
      { value: 'unknown', title: 'Anyone new', text: 'People you’ve called ring straight through' },
      { value: 'withheld', title: 'Withheld numbers', text: 'Everyone else rings as usual' },
    ],
  ),

  [startScreening]: forCustomer(({ customer }) => {
    if (holds(customer, 'TALKBASTEL')) return redirectTo(screening);
    return {
      title: 'Stop nuisance calls',
      lead: 'Call screening is free with every Orvo Talk plan.',
      picture: 'talkSpot',
      content: [
        ticks([
          'New callers say their name before your phone rings',
          'Answer, send to voicemail or block with one key',
          'Friends and family ring straight through',
        ]),
        customer.me.portfolio?.talk
          ? quietForm({ to: startScreening, submit: 'Switch it on' })
          : section('First you’ll need a Talk plan', rows([links.call])),
      ],
    };
  }),

  [`POST ${startScreening}`]: forCustomer(({ customer }) => {
    if (!holds(customer, 'TALKBASTEL')) customer.me.portfolio?.products?.push(callScreening());
    return redirectTo(screening);
  }),

  '/myaccount/mobile': forCustomer(({ customer }) => ({
    title: 'Your SIMs',
    lead: 'Choose one to change its plan, its data or its roaming.',
    content: rows([
      ...customer.mobile.sims.map(({ id, name, number }) => ({
        title: name ?? number,
        text: name ? number : undefined,
        to: `/productsettings/mobile/sim/${id}`,
        picture: 'simSpot' as const,
      })),
      links.mobileHelp,
    ]),
  })),
};
