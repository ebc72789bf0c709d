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
    '.cinema': {
      heading: 'Film night is sorted',
      body: 'A new premiere every Friday, and a thousand favourites in between.',
      picture: 'cinema',
      buttons: {
        '.open': ['See what’s showing', link.push('DYNAMIC_HERO', { id: 'orvo-cinema' })],
      },
    },
    '.lastKeeper': {
      heading: 'The Last Keeper',
      body: 'One light, one secret. **Sundays at 9pm** on Orvo One.',
      picture: 'lighthouse',
      buttons: { '.open': ['More about the show', link.site('/app/article?id=last-keeper')] },
    },
    '.deals': {
      heading: 'More to watch, less to pay',
      body: 'Today’s prices for the channels you don’t have yet.',
      picture: 'offer',
      buttons: { '.open': ['See the packs', link.site('/myorvo/tv/tv-packs')] },
    },
  },
});
