import { canAddTvProducts } from '../../shop/offers';
import { cards, facts, notice, paragraph, rows, section, tiles } from '../blocks';
import type { Journey, Step } from '../journey';
import { links } from '../links';
import { assistant } from './chat';
import { listDeals } from './upgrades';

const helpCentre: Step = ({ customer }) => ({
  title: 'How can we help?',
  lead: `Hello${customer ? `, ${customer.me.customerDetails?.firstName}` : ''}. Most things take a couple of minutes to sort out.`,
  picture: 'help',
  content: [
    tiles([links.broadbandHelp, links.tvHelp, links.mobileHelp, links.bill]),
    section(
      'Popular right now',
      rows([
        ...(customer && !canAddTvProducts(customer) ? [] : [links.tvTab]),
        ...(customer && !customer.me.portfolio?.broadband ? [] : [links.betterWifi]),
        links.movingHome,
        {
          title: 'A winter of sport',
          text: 'See what’s coming up',
          to: '/app/campaign?id=winter-of-sport',
          picture: 'footballSpot',
        },
      ]),
    ),
    section('Time for something new?', cards(listDeals(customer).slice(-2))),
    section(
      'Still stuck?',
      rows([
        links.chat,
        links.serviceStatus,
        links.speedGuide,
        links.community,
        links.call,
        {
          title: 'Accessibility',
          text: 'Support that suits you',
          to: '/help/accessibility',
          picture: 'infoSpot',
        },
      ]),
    ),
  ],
});

export const help: Journey = {
  '/': ({ customer }) => ({
    title: 'Welcome to Orvo',
    lead: 'TV, broadband, talk and mobile that work better together.',
    picture: 'livingRoom',
    content: [cards(listDeals(customer).slice(-2)), rows([links.bill, links.help])],
  }),
  '/help': helpCentre,
  '/help/home': (visit) =>
    (visit.url.searchParams.has('openAssistantMaximised') ? assistant : helpCentre)(visit),

  '/help/servicestatus': ({ customer }) => ({
    title: 'Service status',
    picture: 'hubOnlineSpot',
    content: [
      notice(
        `No known problems in ${customer?.me.customerDetails?.addresses?.[0]?.town ?? 'your area'}.`,
      ),
      facts(['TV', 'Broadband', 'Talk', 'Mobile'].map((service) => [service, 'Running well'])),
      section('Something still not right?', rows([links.broadbandHelp, links.tvHelp, links.call])),
    ],
  }),

  '/help/articles/orvo-privacy-and-cookies-notice': () => ({
    title: 'Privacy and cookies notice',
    lead: 'What we know about you, why, and how you stay in charge.',
    picture: 'padlockSpot',
    content: [
      section(
        'What we keep',
        paragraph(
          'Your contact details, what you have with us and what you’ve paid, so that we can run your services and bill you correctly.',
        ),
      ),
      section(
        'Cookies',
        paragraph(
          'Some keep you signed in. The others help us improve the app and choose offers, and we use them only if you agree.',
        ),
      ),
      section(
        'Network data',
        paragraph(
          'With your consent, the Android app measures signal and speed. The results are filed under a random ID, never under your name.',
        ),
      ),
      section(
        'Your choices',
        paragraph(
          'Change your mind at any time under Privacy Options in your account. You can also ask us for a copy of your data, or to delete it.',
        ),
      ),
      rows([links.chat, links.call]),
    ],
  }),

  '/help/accessibility': () => ({
    title: 'Accessibility at Orvo',
    lead: 'Tell us once what you need, and we’ll remember.',
    isPlain: true,
    content: [
      section(
        'Bills your way',
        paragraph('Ask for large print, braille or audio, at no extra cost.'),
      ),
      section(
        'TV for everyone',
        paragraph('Subtitles, audio description and voice control come with every box.'),
      ),
      rows([links.call]),
    ],
  }),
};
