import type { ContentCta } from 'core/content';
import { getCustomerProductTilesFromCtas, getProductCtasFromCms } from './productTiles';

const products = (['MOBILE', 'BROADBAND'] as const).map((featuredCategory) => ({
  featuredCategory,
  isEarlyLife: true,
  analyticsElement: featuredCategory.toLowerCase(),
}));
const cta = (name: string, url = '/hub') => ({ key: `pod.${name}`, text: name, url });

test.each<[string, ContentCta[], string[]]>([
  [
    'are in the order of the products',
    [cta('broadband'), cta('lumira'), cta('mobile')],
    ['mobile', 'broadband'],
  ],
  ['need a URL', [cta('broadband'), cta('mobile', '')], ['broadband']],
  [
    'are created only from the first key that contains the category',
    [cta('mobileDeals'), cta('mobile')],
    [],
  ],
])('the tiles for new products %s', (_, ctas, names) => {
  const tiles = getCustomerProductTilesFromCtas(getProductCtasFromCms(products, ctas), products);
  expect(tiles.map(({ analyticsElement }) => analyticsElement)).toEqual(names);
});
