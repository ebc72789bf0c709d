import type { ContentPod } from 'core/content';
import type { UserProductsQuery } from 'core/operations/userProducts.generated';
import { getCustomerEarlyLifeProducts } from '../newProducts/useCustomerNewProducts';
import { readCustomerOffers } from './useCustomerOffersCarouselScreenData';

test('the first product of a category decides whether it is new', () => {
  const earlyLifeCategories = [
    { featuredCategory: 'MOBILE', isEarlyLife: null },
    { featuredCategory: 'BROADBAND', isEarlyLife: true },
    { featuredCategory: 'MOBILE', isEarlyLife: true },
    { featuredCategory: 'BROADBAND', isEarlyLife: false },
  ];
  const answer = { me: { portfolio: { earlyLifeCategories } } } as UserProductsQuery;

  expect(getCustomerEarlyLifeProducts(answer)).toEqual([
    { featuredCategory: 'BROADBAND', isEarlyLife: true, analyticsElement: 'broadband' },
  ]);
});

test('leaves out incomplete offers, and prefers a logo for light backgrounds', () => {
  const media = { key: 'image', asset: { url: 'reef.webp' }, logo: { url: 'dark.svg' } };
  const variant = { key: 'logo-light-background', assets: [{ url: 'light.svg' }] };
  const texts = { key: 'offer', heading: 'Under', sub_heading: 'Over', body_text: 'Words' };
  const children: ContentPod[] = [
    { ...texts, media: [media] },
    { ...texts, media: [media], body_text: '' },
    { ...texts, media: [{ ...media, context: [{ variant }] }] },
  ];
  const pods = [{ key: 'zuviz3.homePage.customerOffers', children }];

  expect(readCustomerOffers({ reference: 'home', pods })).toMatchObject([
    { title: 'Over', subtitle: 'Under', logo: { uri: 'dark.svg' } },
    { logo: { uri: 'light.svg' } },
  ]);
});
