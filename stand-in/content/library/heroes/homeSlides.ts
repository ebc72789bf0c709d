import { link, type PodDraft, page } from '../../editor';
import { showAround } from './home';

const welcome = (slide: PodDraft): PodDraft => ({
  title: 'Welcome',
  buttons: { '.open': showAround },
  ...slide,
});

/** Every slide that Home can show. Personalisation selects up to four of them by key. */
export const homeSlides = page('zuviz3.homepage.hero', ({ local }) => ({
  pods: {
    '.defaultUk': welcome({
      heading: 'All your Orvo, in one place',
      body: 'Check a bill, tame the WiFi or find tonight’s film, all before the kettle boils.',
      picture: 'livingRoom',
    }),
    '.defaultRoi': welcome({
      heading: 'Fáilte to My Orvo',
      body: 'Your TV, broadband and bills in one place, from Malin Head to Mizen.',
      picture: 'lighthouse',
    }),
    '.premiere': {
      heading: 'Above the Treeline',
      body: 'New on **Orvo Cinema** this Friday.',
      picture: 'mountains',
      product_price: [
        {
          recurring: { zero_cost: local('£10', '€10'), suffix: 'a month for 6 months' },
          negative: { recurring: { zero_cost: local('£13', '€13') } },
        },
      ],
      buttons: { '.open': ['Add Orvo Cinema', link.site('/shop/tv/cinema')] },
    },
    '.sport': {
      heading: 'A winter of sport',
      body: 'Over **200 live matches** between now and spring, and not one queue for a pie.',
      picture: 'stadium',
      buttons: { '.open': ['See what’s on', link.site('/app/campaign?id=winter-of-sport')] },
    },
    '.wifi': {
      heading: 'WiFi that reaches the loft',
      body: 'Three small changes, one big difference. And all of them are free.',
      picture: 'wholeHome',
      buttons: { '.open': ['Show me how', link.site('/app/article?id=better-wifi')] },
    },
  },
}));
