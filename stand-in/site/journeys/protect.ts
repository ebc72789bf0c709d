import type { Persona } from '../../personas/persona';
import { button, choices, facts, form, questions, rows, section, steps, ticks } from '../blocks';
import { forCustomer, type Journey, redirectTo } from '../journey';
import { links } from '../links';

const quote = '/protect/buy/quote';
const policy = '/protect/policy';
const showNextStep = (customer?: Persona) =>
  customer?.isInsured ? button('See your policy', policy) : button('Get a quote', quote);

const covers = [
  {
    value: 'both',
    title: 'Buildings and contents',
    text: 'If you own your home',
    monthly: '£21.00',
  },
  { value: 'contents', title: 'Contents only', text: 'If you rent', monthly: '£9.00' },
] as const;

const chosenCovers = new WeakMap<Persona, string | null>();

/**
 * Describes the customer's insurance policy. Customers who did not choose a cover here have the
 * first one.
 */
function describePolicy(customer: Persona): [string, string][] {
  const cover = covers.find(({ value }) => value === chosenCovers.get(customer)) ?? covers[0];
  return [
    ['Policyholder', customer.fullName],
    ['Home', customer.me.customerDetails?.addresses?.[0]?.postCode ?? ''],
    ['Cover', cover.title],
    ['Each month', cover.monthly],
    ['Excess', '£150'],
  ];
}

const places = {
  cover: {
    title: 'What’s covered',
    text: 'Buildings, contents and emergencies',
    to: '/protect/smart-home-insurance',
    picture: 'homeInsuredSpot',
  },
  devices: {
    title: 'Smart Home devices',
    text: 'Cameras, doorbells and sensors',
    to: '/protect/smart-home-devices',
    picture: 'doorbellSpot',
  },
  claims: {
    title: 'Make a claim',
    text: 'Online or by phone',
    to: '/protect/claims',
    picture: 'agentSpot',
  },
} as const;

export const protect: Journey = {
  '/protect': ({ customer }) => ({
    title: 'Orvo Protect',
    lead: 'Home insurance that spots trouble before it starts.',
    picture: 'smartHome',
    content: [
      ticks([
        'Buildings and contents cover in one policy',
        'Works with Orvo cameras, doorbells and sensors',
        'One person to look after your claim from start to finish',
      ]),
      showNextStep(customer),
      section('Find out more', rows(Object.values(places))),
      section(
        'Good to know',
        questions({
          'Do I need Orvo broadband?': 'No. The devices work with any home WiFi.',
          'Who fits the devices?': 'You do, in about half an hour. There’s nothing to drill.',
          'I rent. Can I still join?': 'Yes. Choose contents cover on its own.',
        }),
      ),
    ],
  }),

  [places.cover.to]: ({ customer }) => ({
    title: 'What’s covered',
    lead: 'Fire, flood, theft and the small disasters in between.',
    picture: 'homeInsured',
    content: [
      facts([
        ['Buildings', 'Up to £1,000,000'],
        ['Contents', 'Up to £75,000'],
        ['Somewhere else to stay', 'Up to £50,000'],
        ['Home emergencies', 'Up to £1,000'],
      ]),
      showNextStep(customer),
      section('If something happens', rows([places.claims])),
    ],
  }),

  [places.claims.to]: () => ({
    title: 'Make a claim',
    lead: 'One person looks after your claim from start to finish.',
    picture: 'agentSpot',
    content: [
      steps([
        'Make sure that everyone is safe',
        'Take photos, and save any clips from your cameras',
        'Get in touch, and we’ll take it from there',
      ]),
      rows([links.call, links.chat]),
    ],
  }),

  [quote]: forCustomer(({ customer }) =>
    customer.isInsured
      ? redirectTo(policy)
      : {
          title: 'Your quote',
          lead: 'We’ve priced it for the address on your account. Cancel whenever you like.',
          picture: 'homeInsuredSpot',
          content: form(
            { to: quote, submit: 'Start my cover' },
            choices('What would you like to cover?', 'cover', covers),
          ),
        },
  ),

  [`POST ${quote}`]: forCustomer(({ customer, form: sent }) => {
    customer.isInsured = true;
    chosenCovers.set(customer, sent.get('cover'));
    return redirectTo(policy);
  }),

  [policy]: forCustomer(({ customer }) =>
    customer.isInsured
      ? {
          title: 'You’re covered',
          lead: 'Your policy renews each year. We’ll write to you a month before.',
          picture: 'homeInsuredSpot',
          content: [facts(describePolicy(customer)), rows([places.claims])],
        }
      : redirectTo(quote),
  ),
};
