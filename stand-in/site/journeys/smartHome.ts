import { openAccount } from '../../billing/openAccount';
import { smartHomeDevice } from '../../personas/products';
import { smartHomeRange } from '../../shop/smartHomeRange';
import { questions, rows, section, steps } from '../blocks';
import type { Journey } from '../journey';
import { links } from '../links';
import { type Option, sell } from './sell';

const toOption = (device: (typeof smartHomeRange)[number]): Option => ({
  value: device.reference,
  title: device.name,
  text: device.does,
  monthly: device.monthly,
});

const [first, ...others] = smartHomeRange;

export const smartHome: Journey = {
  ...sell({
    paths: ['/protect/smart-home-devices'],
    checkout: '/protect/smart-home-devices/checkout',
    page: {
      title: 'Smart Home devices',
      lead: 'Start with one, and add more whenever you like.',
      picture: 'homeInHand',
    },
    benefits: ['Nothing to pay today', 'Works with any home WiFi', 'Nothing to drill'],
    question: 'Which would you like?',
    options: [toOption(first), ...others.map(toOption)],
    family: 'smartHome',
    deliver({ value, title }, price, customer) {
      openAccount(customer, 'smartHome', '700418264');
      return [smartHomeDevice(value, title, { price, status: 'PREACTIVE', isEarlyLife: true })];
    },
    confirmation: { lead: 'Your device will be with you in two working days.' },
  }),

  '/help/orvo-protect': () => ({
    title: 'Smart Home help',
    lead: 'Most things take a minute to put right.',
    picture: 'indoorCameraSpot',
    content: [
      questions({
        'Why is my camera offline?':
          'Check its plug, then your WiFi. If its light is still amber, hold its button for ten seconds.',
        'How do I get fewer alerts?':
          'In the Smart Home app, draw a zone around what matters, and leave out the street.',
        'How long are my clips kept?':
          'For 30 days with a plan. You can save any of them to your phone.',
        'When does a sensor need a new battery?':
          'After about two years. We’ll tell you a month before.',
      }),
      section('Still stuck?', rows([links.chat, links.call])),
    ],
  }),

  // On a phone with the Smart Home app, this address opens that app.
  'smarthome.orvo.example/app': () => ({
    title: 'Get the Smart Home app',
    lead: 'Your cameras, sensors and alerts, all in one place.',
    picture: 'homeInHand',
    isPlain: true,
    content: steps([
      'Search for “Orvo Smart Home” in your phone’s app store',
      'Sign in as you do in My Orvo',
      'Scan the code on the back of each device',
    ]),
  }),
};
