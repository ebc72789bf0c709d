import { AMP_SCIDS, NETFLIX_SCIDS } from 'core/products/productLists';
import { findProduct } from '../../../shop/range';
import { page, publish } from '../../editor';

const catalogue = (name: string, codes: readonly string[]) => ({
  name,
  products: [...new Set(codes)].map((scid) => ({ scid })),
});

export const digitalCatalogue = publish('digitalCatalogue', [
  catalogue(
    'netflix-with-ads',
    NETFLIX_SCIDS.filter((code) => code.endsWith('WITH_ADS')),
  ),
  catalogue(
    'disney-plus',
    AMP_SCIDS.filter((code) => code.includes('DISNEY')),
  ),
]);

/** The list of the customer's products uses these short names for the plans of each catalogue. */
export const portfolioOverrides = page('zuviz3.vendra.portfolio-overrides', {
  pods: {
    'netflix-with-ads': { heading: 'Netflix' },
    'disney-plus': {
      heading: 'Disney+',
      product: { portfolio: [{ status: 'AWAITING_ACTIVATION', title: 'Your new Disney+' }] },
    },
  },
});

/** Shown beside the price of products whose price may rise during the minimum term. */
export const priceIncreases = publish('capability', {
  key: 'pinc-messaging',
  details: ['MOV_COMP', 'SP_COMP_ALL']
    .map(findProduct)
    .flatMap((product) => [product?.satellite, product?.streamed].flat())
    .map((key) => ({ key, common: { body_text: 'Prices may rise each April.' } })),
});
