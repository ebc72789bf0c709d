import { cards, facts, notice, paragraph, rows, section, tiles } from '../blocks';
import type { Journey, Step } from '../journey';
import { links } from '../links';

const helpCentre: Step = () => ({
  title: 'How can we help?',
  lead: 'Most things take a couple of minutes to sort out.',
  picture: 'help',
  content: [
    tiles([links.broadbandHelp, links.tvHelp, links.mobileHelp, links.bill]),
    section(
      'Quicker in the app',
      rows([
        links.tvTab,
        {
          title: 'Get better WiFi',
          text: 'Small changes that go a long way',
          to: '/app/article?id=better-wifi',
          picture: 'hubSpot',
        },
        {
          title: 'Moving home',
          text: 'Take Orvo with you',
          to: '/app/journey?id=moving-home',
          picture: 'vanSpot',
        },
        {
          title: 'A winter of sport',
          text: 'See what’s coming up',
          to: '/app/campaign?id=winter-of-sport',
          picture: 'footballSpot',
        },
      ]),
    ),
    section('Time for something new?', cards([links.smartTv, links.mobileDeals])),
    section(
      'Still stuck?',
      rows([
        links.serviceStatus,
        links.speedTest,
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
  '/': () => ({
    title: 'Welcome to Orvo',
    lead: 'TV, broadband, talk and mobile that work better together.',
    picture: 'livingRoom',
    content: [cards([links.smartTv, links.mobileDeals]), rows([links.bill, links.help])],
  }),
  '/help': helpCentre,
  '/help/home': helpCentre,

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
