import { link, type PodDraft, page } from '../../editor';

const sport: PodDraft = {
  heading: 'A winter of sport',
  body: 'Football, darts and the big race, live from now until spring.',
  picture: 'stadium',
  buttons: { '.open': ['See what’s on', link.site('/app/campaign?id=winter-of-sport')] },
};

const lumira: PodDraft = {
  heading: 'Meet Orvo Lumira',
  body: 'The TV with Orvo inside. No dish, no box, no fuss.',
  picture: 'smartTv',
  buttons: { '.open': ['Take a look', link.site('/lumira')] },
};

/** Every slide that the TV tab can show. Personalisation selects them by key. */
export const tvSlides = page('zuviz3.tvscreen.hero', {
  pods: {
    '.defaultUk': sport,
    '.defaultRoi': { ...lumira, buttons: { '.open': ['Take a look', link.site('/ie/lumira')] } },
    '.lumira': lumira,
    '.deals': {
      heading: 'More to watch, less to pay',
      body: 'This week’s best deals on the channels you don’t have yet.',
      picture: 'offer',
      buttons: { '.open': ['See the deals', link.site('/shop/deals')] },
    },
  },
});
