import { article, heading, label, link, picture, pod, points } from '../../editor';

/** The heroes that the gateway can select for a customer, by key. */
export const dynamicHeroes = pod('zuviz3.tvscreen.dynamic-hero', {
  sections: {
    'last-keeper': {
      heading: 'The Last Keeper',
      body: 'One light, one secret. The new series starts on Sunday at 9pm.',
      media: { 'video-media': 'lighthouseFilm', 'poster-image': 'lighthouse' },
      buttons: {
        '.open': ['More about the show', link.site('/app/article?id=last-keeper')],
      },
    },
    'derby-day': {
      heading: 'Derby day, live',
      disclaimer: 'Saturday from 5pm, only on Orvo Sports.',
      media: { 'image-media': 'stadium' },
      buttons: { '.open': ['Get Orvo Sports', link.site('/app/pdp/ZELT_SP_COMP_ALL/Sports')] },
    },
    default: {
      heading: 'A winter of sport',
      body: 'Football, darts and the big race, live from now until spring.',
      media: { 'image-media': 'racing' },
      buttons: { '.open': ['See what’s on', link.site('/app/campaign?id=winter-of-sport')] },
    },
  },
});

export const lastKeeper = article('last-keeper', {
  title: 'The Last Keeper',
  pages: [
    [
      picture('lighthouse'),
      heading('One light, one secret', 'tv_primary_gradient'),
      label(
        'When the last manned lighthouse goes dark for a single night, a whole island has something to hide.',
      ),
      points(
        'Sundays at 9pm on Orvo One',
        'The first two series are ready to watch',
        'Part of your Orvo Sovrel pack',
      ),
    ],
  ],
});
