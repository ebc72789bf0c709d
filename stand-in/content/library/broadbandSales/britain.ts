import { links } from '../../../site/links';
import { link, page, type SectionDraft } from '../../editor';
import { legal, switching, switchingSteps } from './commonPods';

const shop = link.site(links.fullFibre.to);

const offer = (speed: 150 | 500 | 900, highlight?: string): SectionDraft => ({
  heading: String(speed),
  sub_heading: '18-month contract',
  highlight,
  media: { '.logo': `fullFibre${speed}Name`, '.price': `fullFibre${speed}Price` },
});

export const britishSalesPage = page('zuviz3.broadbandAndTalkProspectJourney', {
  title: 'Broadband & Talk',
  pods: {
    '.hero': {
      heading: 'Broadband that keeps up',
      sub_heading: 'Full Fibre from £28 a month, with nothing to pay for setting up.',
      media: { '.image': 'broadband' },
      buttons: { '.cta': ['Get Orvo Broadband', shop] },
    },
    '.packages': {
      heading: 'Find your speed',
      sub_heading: 'Every package comes with an Orvo Hub and no limit on downloads.',
      sections: [offer(150), offer(500, 'Most popular'), offer(900)],
    },
    '.terms': {
      sub_heading:
        'Prices rise by £3 a month each April. The speeds you can get depend on where you live.',
    },
    '.broadbandProspectRtbs': {
      sections: [
        { body: '**A speed we guarantee,** or a month’s money back', picture: 'speedSpot' },
        {
          body: '**A hub that looks after itself,** with checks every night',
          picture: 'hubOnlineSpot',
        },
        { body: '**Real people to talk to,** every day from 8am to 9pm', picture: 'chatSpot' },
      ],
    },
    '.newWifiAmple': {
      heading: 'WiFi Ample',
      sub_heading: 'Full bars in every room',
      body: 'Add it to any package, and the loft gets the same WiFi as the living room.',
      picture: 'wifiEverywhere',
      sections: [
        { body: '**Up to three pods** for the corners your hub can’t reach', picture: 'podSpot' },
        { body: '**Pause any device** for dinner, homework or bed', picture: 'pauseSpot' },
        { body: '**Threats blocked** before they reach your devices', picture: 'shieldSpot' },
      ],
      buttons: { '.cta': ['Explore WiFi Ample', link.site('/broadband/with-wifi-ample')] },
    },
    '.newWifiAmplePrice': {
      sub_heading: 'Add it for',
      picture: 'wifiAmpleOldPrice',
      heading: '£4',
      body: 'a month. Cancel any time.',
    },
    '.fullFibre': {
      heading: 'What is Full Fibre?',
      body: 'Glass all the way to your door. See what that changes, and whether it has reached your street.',
      media: { '.heroImage': 'fibreToTheHome' },
    },
    '.gaming': {
      heading: 'Built for gamers',
      body: 'Low ping, quick downloads and no more blaming the lag.',
      picture: 'gaming',
    },
    '.switching': switching(shop),
    '.carousel': switchingSteps,
    '.legal': legal('£'),
  },
});
