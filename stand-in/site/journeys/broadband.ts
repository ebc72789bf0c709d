import {
  button,
  facts,
  field,
  form,
  notice,
  paragraph,
  questions,
  rows,
  section,
  ticks,
} from '../blocks';
import type { Journey, Page } from '../journey';
import { links } from '../links';
import { shortMoney } from '../money';

const check = '/broadband/full-fibre/check';

/** The postcodes that do not have Full Fibre yet. */
const stillToCome = /^(HS|ZE|KW|IV|F9)/i;

const outcome = (postcode: string): Page =>
  stillToCome.test(postcode)
    ? {
        title: 'We’re on our way',
        picture: 'vanSpot',
        content: [
          notice(`Full Fibre hasn’t reached ${postcode} yet.`, 'bad'),
          paragraph('We add thousands of homes every week, so do check again soon.'),
          button('Try another address', check, 'secondary'),
        ],
      }
    : {
        title: 'Good news',
        picture: 'successSpot',
        content: [
          notice(`Full Fibre is ready at ${postcode}.`),
          ticks(['Speeds of up to 900 Mb/s', 'An engineer within two weeks', 'Free to set up']),
          button('Choose my speed', links.fullFibre.to),
        ],
      };

const callPrices = (prices: Record<string, string>) => (): Page => ({
  title: 'What calls cost',
  lead: 'By the minute, for calls that your plan doesn’t include.',
  picture: 'talkSpot',
  content: [
    facts(Object.entries(prices)),
    section('Questions about a call?', rows([links.bill, links.call])),
  ],
});

/** Pages for customers who are thinking about buying broadband, and pages about calls. */
export const broadband: Journey = {
  [check]: ({ customer }) => ({
    title: 'Can I get Full Fibre?',
    lead: 'Tell us where you live, and we’ll look at your street.',
    picture: 'searchSpot',
    content: form(
      { to: `${check}/result`, method: 'get', submit: 'Check my address' },
      field({
        name: 'postcode',
        label: customer?.locale === 'en-IE' ? 'Eircode' : 'Postcode',
        value: customer?.me.customerDetails?.addresses?.[0]?.postCode,
      }),
    ),
  }),

  [`${check}/result`]: ({ url }) =>
    outcome(url.searchParams.get('postcode')?.trim().toUpperCase() || 'your address'),

  '/broadband/gaming': () => ({
    title: 'Full Fibre for gaming',
    lead: 'Less waiting, less lag, more playing.',
    picture: 'gaming',
    content: [
      section(
        'A 100GB game downloads in',
        facts([
          ['Full Fibre 150', 'An hour and a half'],
          ['Full Fibre 500', '27 minutes'],
          ['Full Fibre 900', '15 minutes'],
        ]),
      ),
      questions({
        'What ping can I expect?': 'Under 10 milliseconds to most servers near you, on a cable.',
        'Can I forward ports?': 'Yes. You’ll find port forwarding in the app, under WiFi settings.',
      }),
      button('Choose my speed', links.fullFibre.to),
    ],
  }),

  '/ie/broadband/full-fibre': () => ({
    title: 'What is Full Fibre?',
    lead: 'A line of glass, from our network right into your home.',
    picture: 'speed',
    content: [
      ticks([
        'Speeds of up to 900 Mb/s',
        'As quick at teatime as at midnight',
        'Steady in wind, rain and frost',
      ]),
      questions({
        'How is it different from the fibre I have?':
          'Most fibre stops at the cabinet in your street, and old copper wire does the rest. Full Fibre has no copper at all.',
        'Do I need an engineer?':
          'Usually, yes. The visit is free and takes about two hours. Someone over 18 needs to be at home.',
      }),
      button('Can I get it?', check),
    ],
  }),

  '/broadband/with-wifi-ample': ({ customer }) => ({
    title: 'Broadband with WiFi Ample',
    lead: 'Full bars in every room, from the cellar to the loft.',
    picture: 'wholeHome',
    content: [
      ticks([
        'Up to three pods, posted to you free',
        'Pause any device with a tap',
        'Threats blocked before they reach you',
      ]),
      paragraph(
        `Choose your speed first. You can add WiFi Ample for ${shortMoney(4, customer)} a month once you’re online.`,
      ),
      button('Choose my speed', links.fullFibre.to),
    ],
  }),

  '/talk/call-prices': callPrices({
    'UK landlines': '12p',
    'UK mobiles': '18p',
    'Ireland and the rest of Europe': '25p',
    'Everywhere else': 'From 40p',
    '999, 111 and 0800 numbers': 'Free',
  }),

  '/ie/talk/call-prices': callPrices({
    'Irish landlines': '9c',
    'Irish mobiles': '22c',
    'The UK and the rest of Europe': '19c',
    'Everywhere else': 'From 45c',
    '112, 999 and 1800 numbers': 'Free',
  }),
};
