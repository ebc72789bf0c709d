import { orderSim } from '../../mobile/orderSim';
import { contract, mobile, puck, smartTvSet } from '../../personas/products';
import { choices, quietForm, rows, section, ticks } from '../blocks';
import type { Journey } from '../journey';
import { links } from '../links';
import { money } from '../money';
import { type Option, sell } from './sell';

const tvBought = { tag: 'orvo.hook.web.buy.complete' };

const sizes: [Option, ...Option[]] = [
  { value: 'small', title: 'Lumira 43″', text: 'For bedrooms and snugs', monthly: 14 },
  { value: 'medium', title: 'Lumira 55″', text: 'Our most popular', monthly: 19 },
  { value: 'large', title: 'Lumira 65″', text: 'For film nights', monthly: 24 },
];

const smartTv = sell({
  paths: [links.smartTv.to, '/ie/lumira'],
  checkout: '/lumira/buy',
  page: {
    title: 'Orvo Lumira',
    lead: 'The TV with Orvo inside. No dish, no box, one cable.',
    picture: 'smartTv',
  },
  benefits: ['A brilliant 4K picture', 'Six speakers built in', 'Delivered and set up for free'],
  question: 'Choose your size',
  options: sizes,
  family: 'zelt',
  deliver: ({ value, title }, price) => [
    smartTvSet(`ZEMBA_${value.toUpperCase()}`, title, { price, status: 'PREACTIVE' }),
  ],
  confirmation: { lead: 'We’ll text you to agree a day for delivery.', publishes: tvBought },
});

/**
 * The TV sales page. The order form is on the page itself, because the TV tab would open a link to
 * a separate page on top of the tab.
 */
const tvSales: Journey = {
  '/tv': ({ customer }) => ({
    title: 'Get Orvo TV',
    lead: 'Over 100 channels, 500 box sets and Netflix, on a TV that needs no dish.',
    picture: 'livingRoom',
    content: [
      ticks(['Delivered and set up for free', '31 days to change your mind']),
      quietForm(
        { to: '/lumira/buy', submit: 'Place order', publishes: tvBought },
        choices(
          'Choose your Lumira',
          'option',
          sizes.map((size) => ({ ...size, monthly: money(size.monthly, customer) })),
        ),
      ),
      section(
        'Happy with your TV?',
        rows([
          {
            title: 'Orvo Tallis',
            text: 'A small puck for the set you have',
            to: '/tv/tallis',
            picture: 'streamingBoxSpot',
          },
        ]),
      ),
    ],
  }),
};

const streamingBox = sell({
  paths: ['/tv/tallis'],
  checkout: '/tv/tallis/buy',
  page: {
    title: 'Orvo Tallis',
    lead: 'All of Orvo TV over WiFi, on the set you already have.',
    picture: 'streaming',
  },
  benefits: ['Plugs into any HDMI socket', 'A remote that listens', 'Ready in five minutes'],
  question: 'Your box',
  options: [{ value: 'puck', title: 'Tallis puck', text: 'With voice remote', monthly: 5 }],
  family: 'zelt',
  deliver: ({ title }, price) => [puck('MULTISCREEN_PUCK', title, { price, status: 'PREACTIVE' })],
  confirmation: {
    lead: 'It fits through the letterbox and arrives tomorrow.',
    publishes: tvBought,
  },
});

const mobileDeal = sell({
  paths: [links.mobileDeals.to, '/shop/mobile', '/shop/mobile/plans', '/ie/shop/mobile/plans'],
  checkout: '/shop/mobile/checkout',
  page: { title: 'SIM deals', lead: 'Whatever data you don’t use, you keep.', picture: 'mobile' },
  benefits: ['Unlimited calls and texts', '5G at no extra cost', 'Change your plan any month'],
  question: 'Choose your data',
  options: [
    { value: '10GB', title: '10GB SIM plan', text: 'Maps, mail and messages', monthly: 8 },
    { value: '50GB', title: '50GB SIM plan', text: 'Music and video on the go', monthly: 15 },
    { value: '100GB', title: '100GB SIM plan', text: 'Enough to share', monthly: 20 },
  ],
  family: 'mobile',
  deliver({ value, title }, price, customer) {
    orderSim(customer, Number.parseInt(value, 10));
    return [mobile(`MOBILE_SIM_${value}`, title, { price, contract: contract(12, 365) })];
  },
  confirmation: { lead: 'Your SIM will be with you in two working days.' },
});

const accessories = sell({
  paths: ['/shop/mobile/accessories'],
  checkout: '/shop/mobile/accessories/buy',
  page: { title: 'Accessories', lead: 'Spread the cost over a year.', picture: 'accessories' },
  benefits: ['No interest to pay', 'A two-year guarantee', 'Free delivery'],
  question: 'Take your pick',
  options: [
    { value: 'SPEAKER', title: 'Tempo speaker', text: 'Small, loud and waterproof', monthly: 3 },
    { value: 'HEADPHONES', title: 'Tempo headphones', text: '40 hours of quiet', monthly: 7 },
    { value: 'WATCH', title: 'Halden Watch', text: 'A week on one charge', monthly: 12 },
  ],
  deliver: ({ value, title }, price) => [mobile(`MOBILE_ACCESSORY_${value}`, title, { price })],
  confirmation: { lead: 'It’ll be with you in two working days.' },
});

export const shop: Journey = {
  ...smartTv,
  ...tvSales,
  ...streamingBox,
  ...mobileDeal,
  ...accessories,
};
