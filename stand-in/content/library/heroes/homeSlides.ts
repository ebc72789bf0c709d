import { link, type PodDraft, page } from '../../editor';
import { showAround } from './home';

const welcome = (slide: PodDraft): PodDraft => ({
  title: 'Welcome',
  buttons: { '.open': showAround },
  ...slide,
});

/** Every slide that Home can show. Personalisation selects up to four of them by key. */
export const homeSlides = page('zuviz3.homepage.hero', {
  pods: {
    '.defaultUk': welcome({
      heading: 'All your Orvo, in one place',
      body: 'Check a bill, find an answer or treat yourself, all before the kettle boils.',
      picture: 'livingRoom',
    }),
    '.defaultRoi': welcome({
      heading: 'Fáilte to My Orvo',
      body: 'All you have with us in one place, from Malin Head to Mizen.',
      picture: 'lighthouse',
    }),
    '.europeanNights': {
      heading: 'The big European nights',
      // One line, because all slides are as high as the highest, and this one also has a price.
      body: 'Every tie live with **Matchday Extra**.',
      picture: 'sports',
      product_price: [
        {
          recurring: { zero_cost: '£19', suffix: 'a month for 6 months' },
          negative: { recurring: { zero_cost: '£28.50' } },
        },
      ],
      buttons: {
        '.open': ['Add Matchday Extra', link.site('/app/pdp/TV_BT_SPORT/Matchday%20Extra')],
      },
    },
    '.lastKeeper': {
      heading: 'The Last Keeper',
      body: 'One light, one secret. **Sundays at 9pm** on Orvo One.',
      picture: 'lighthouse',
      buttons: { '.open': ['More about the show', link.site('/app/article?id=last-keeper')] },
    },
    '.wifi': {
      heading: 'WiFi that reaches the loft',
      body: 'Three small changes, one big difference. And all of them are free.',
      picture: 'wholeHome',
      buttons: { '.open': ['Show me how', link.site('/app/article?id=better-wifi')] },
    },
  },
});
