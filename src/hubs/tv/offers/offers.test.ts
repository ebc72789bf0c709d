import { canOfferNetflix } from './canOfferNetflix';
import { transformCatalogue } from './transformCatalogue';

const names = {
  ZELT_MOV_COMP: ' Orvo Cinema ',
  ZELT_UHD: 'Ultra HD',
  AMP_HAYU: 'Hayu',
  ZELT_NETFLIX_PREMIUM: 'Netflix',
  ZELT_TV_ORVO_SOVREL: 'Orvo Sovrel',
};
const contents = Object.entries(names).map(([reference, heading]) => ({ reference, heading }));
const sort = (codes: string[], sellsApps = true) =>
  transformCatalogue(
    codes.map((reference) => ({ reference })),
    contents,
    { sellsApps },
  );

test('each offer is in one section only, and products without content are left out', () => {
  const offers = sort([...Object.keys(names), 'ZELT_MOV_COMP', 'ZELT_TV_KIDS']);
  expect(offers.netflixCardData?.analyticsElement).toBe('generic-netflix-offer-tile');
  expect(offers.basepackUpgradeData?.title).toBe('Orvo Sovrel');
  expect(offers.offersCarouselData.map((offer) => offer.analyticsElement)).toEqual([
    'orvo-cinema-offer-tile',
    'ultra-hd-offer-tile',
    'hayu-offer-tile',
  ]);
});

test.each([
  [
    ['AMP_HAYU', 'ZELT_UHD', 'ZELT_MOV_COMP'],
    true,
    ['All', 'Packs', 'Set-up', 'App Subscriptions'],
  ],
  [['ZELT_UHD', 'ZELT_NETFLIX_PREMIUM'], true, ['All', 'Packs', 'Set-up']],
  [['ZELT_UHD', 'AMP_HAYU'], false, []],
])('offers %j (with apps on sale: %s) have the filters %j', (codes, sellsApps, chips) => {
  expect(sort(codes, sellsApps).filteredChips.map(({ label }) => label)).toEqual(chips);
});

test.each([
  [true, 'ZELT_NETFLIX_STANDARD', 'ACTIVE', true],
  [true, 'ZELT_NETFLIX_PREMIUM', 'PREACTIVE', false],
  [false, 'NETFLIX_STANDARD_WITH_ADS', 'ACTIVE', false],
  [false, 'NETFLIX_STANDARD_WITH_ADS', 'PENDING_CANCEL', true],
])('TV over the internet: %s, with %s %s, offers Netflix: %s', (isZelt, reference, status, is) => {
  expect(canOfferNetflix(isZelt, [{ reference, status }])).toBe(is);
});
