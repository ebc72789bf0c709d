import { openAccount } from '../../billing/openAccount';
import { canGetFaster, getLineSpeed, holds } from '../../personas/holds';
import type { Persona } from '../../personas/persona';
import {
  broadband,
  broadbandAddon,
  contract,
  rolling,
  satelliteTv,
  speeds,
  streamingTv,
} from '../../personas/products';
import { canAddTvProducts, listCodes } from '../../shop/offers';
import { findProduct } from '../../shop/range';
import { cards, rows } from '../blocks';
import type { Journey } from '../journey';
import { links } from '../links';
import { sell } from './sell';

const canAddCinema = (customer: Persona) =>
  canAddTvProducts(customer) && !holds(customer, 'MOV_COMP');

const cinema = sell({
  paths: [links.cinema.to],
  checkout: '/shop/tv/cinema/buy',
  page: { title: 'Orvo Cinema', lead: 'The best seat in the house is yours.', picture: 'cinema' },
  benefits: ['A new premiere every Friday', 'Over 1,000 films', 'No adverts, ever'],
  question: 'Your pack',
  options: [
    { value: 'cinema', title: 'Orvo Cinema', monthly: 10, later: { months: 6, monthly: 13 } },
  ],
  destination: 'For your home at',
  suits: (_, customer) => canAddCinema(customer),
  nothingLeft: (customer) =>
    canAddTvProducts(customer)
      ? {
          title: 'Cinema is already yours',
          lead: 'Your seat’s still warm.',
          picture: 'cinema',
          content: rows([links.tvTab]),
        }
      : {
          title: 'First, you’ll need Orvo TV',
          lead: 'Then you can add Cinema whenever you like.',
          picture: 'cinema',
          content: rows([links.smartTv]),
        },
  deliver({ title }, price, customer) {
    const code = listCodes(customer).find((code) => findProduct(code)?.name === title) ?? '';
    const onPlatform = customer.me.portfolio?.zelt ? streamingTv : satelliteTv;
    return [onPlatform(code, title, { price, contract: rolling })];
  },
  replaces: ({ reference }) => !!reference?.includes('MOV_COMP'),
  confirmation: { lead: 'Your films will be ready in a few minutes. Time to find the popcorn.' },
});

const fullFibre = sell({
  paths: [links.fullFibre.to, '/ie/shop/broadband'],
  checkout: '/shop/broadband/buy',
  page: { title: 'Full Fibre', lead: 'Glass all the way to your door.', picture: 'speed' },
  benefits: ['No slowdown at teatime', 'Orvo Hub included', 'Free to set up'],
  question: 'Choose your speed',
  options: [
    { value: '900', title: 'Full Fibre 900', text: 'For everything at once', monthly: 42 },
    { value: '500', title: 'Full Fibre 500', text: 'For busy homes', monthly: 35 },
    { value: '150', title: 'Full Fibre 150', text: 'For streaming and work', monthly: 28 },
  ],
  suits: ({ value }, customer) => Number(value) > getLineSpeed(customer),
  nothingLeft: () => ({
    title: 'You’re on our fastest line',
    lead: 'There’s nothing quicker to sell you. If a room feels slow, it’s the WiFi, and we can help with that.',
    picture: 'speed',
    content: rows([links.betterWifi, links.speedGuide]),
  }),
  family: 'broadband',
  destination: 'For your home at',
  deliver({ value, title }, price, customer) {
    const { me } = customer;
    const top = Number(value);
    openAccount(customer, 'triplePlay', `8${me.personalDetails?.contact?.mobile?.slice(-8)}`);
    // An upgrade of an existing line is active at once. A new line only becomes active after the
    // engineer's visit.
    const hasLine = me.portfolio?.products?.some(
      ({ type, status }) => type === 'BROADBAND' && status === 'ACTIVE',
    );
    return [
      broadband(`ORVO_FULL_FIBRE_${top === 900 ? 'VELOCOR' : top}_BROADBAND`, title, {
        price,
        ...(!hasLine && { status: 'PREACTIVE', isEarlyLife: true }),
        contract: contract(18, 547),
        connectionTechnology: 'ORFTTP',
        lineSpeeds: speeds([top - 20, top], [top / 10, top / 10 + 10]),
      }),
    ];
  },
  replaces: ({ type }) => type === 'BROADBAND',
  confirmation: {
    lead: 'We’ll text you what happens next, and again once your new speed is live.',
  },
});

const wifiPack = sell({
  paths: ['/broadband/wifi-ample'],
  checkout: '/broadband/wifi-ample/buy',
  page: { title: 'WiFi Ample', lead: 'Your WiFi, your house rules.', picture: 'wholeHome' },
  benefits: ['Pause any device with a tap', 'Plan breaks for bedtime', 'Put one device first'],
  question: 'Your pack',
  options: [{ value: 'pack', title: 'WiFi Ample', text: 'Cancel any time', monthly: 4 }],
  destination: 'For your home at',
  deliver: ({ title }, price) => [
    broadbandAddon('ORVOWIFIPACK', title, { price, contract: rolling }),
  ],
  replaces: ({ reference }) => reference === 'ORVOWIFIPACK',
  confirmation: { lead: 'Your new controls will be on the Broadband tab in a few minutes.' },
});

/** Returns links to what the shop can still sell to this customer. */
export const listDeals = (customer?: Persona) => [
  ...(customer && !canAddCinema(customer) ? [] : [links.cinema]),
  ...(customer && !canGetFaster(customer) ? [] : [links.fullFibre]),
  ...(customer && holds(customer, 'ZEMBA') ? [] : [links.smartTv]),
  links.mobileDeals,
];

/** The pages that offers and recommendations open. */
export const upgrades: Journey = {
  '/shop/deals': ({ customer }) => ({
    title: 'This week’s deals',
    lead: 'A little more of what you love, for a little less.',
    content: cards(listDeals(customer)),
  }),
  ...cinema,
  ...fullFibre,
  ...wifiPack,
};
