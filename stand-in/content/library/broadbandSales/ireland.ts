import { link, page, type SectionDraft } from '../../editor';
import { legal, switching, switchingSteps } from './commonPods';

const shop = link.site('/ie/shop/broadband');

const offer = (speed: 150 | 500 | 900, euros: number, highlight?: string): SectionDraft => ({
  heading: `€${euros}`,
  sub_heading: String(speed),
  body: 'a month for 18 months',
  highlight,
  picture: `fullFibre${speed}Name`,
});

export const irishSalesPage = page('zuviz3.broadbandAndTalkProspectJourneyROI', {
  title: 'Broadband & Talk',
  pods: {
    '.hero': {
      heading: 'Broadband that keeps up',
      body: 'From €28',
      sub_heading: 'a month for 18 months',
      disclaimer: 'Orvo Hub included, and nothing to pay for setting up.',
      media: { '.image': 'broadband' },
      buttons: {
        '.cta': [
          'See broadband deals',
          link.push('WEB_VIEW_MODAL', { title: 'Get Orvo Broadband', url: shop }),
        ],
      },
    },
    '.packages': {
      heading: 'Find your speed',
      sub_heading: 'From a flat in town to a full house, with no limit on downloads.',
      body: 'Prices rise by €3 a month each April. The speeds you can get depend on your Eircode.',
      sections: [offer(150, 28), offer(500, 35, 'Most popular'), offer(900, 42)],
      buttons: { '.cta': ['Choose my speed', shop] },
    },
    '.fullFibre': {
      heading: 'Full Fibre',
      sub_heading: 'Glass all the way to your door',
      body: 'No old copper on the last stretch, so no slowdown at teatime. We’re reaching more towns and townlands every week.',
      picture: 'fibreBanner',
      buttons: { '.cta': ['More about Full Fibre', link.site('/ie/broadband/full-fibre')] },
    },
    '.switching': switching(shop),
    '.carousel': switchingSteps,
    '.legal': legal('€'),
  },
});
