import { ContentStacks } from 'core/content';
import { CustomerPortfolioProductTypeEnum as ProductType } from 'core/gateway/schema';

export const CATALOGUE_NAMES = {
  VENDRA_SELLABLE: 'vendra-sellable',
  VENDRA_BRIO_SELLABLE: 'vendra-tv-sellable',
  ZELT_SPORTS_CROSS_SELL: 'zelt-sports-cross-sell',
  TV_SPORTS_CROSS_SELL: 'tv-sports-cross-sell',
} as const;

const overTheInternet = {
  contentStack: ContentStacks.ZELT,
  catalogueName: CATALOGUE_NAMES.VENDRA_SELLABLE,
  crossSellCatalogueName: CATALOGUE_NAMES.ZELT_SPORTS_CROSS_SELL,
  productType: ProductType.Zelt,
  billPath: '/streaming-tv',
} as const;

const bySatellite = {
  contentStack: ContentStacks.CCV2,
  catalogueName: CATALOGUE_NAMES.VENDRA_BRIO_SELLABLE,
  crossSellCatalogueName: CATALOGUE_NAMES.TV_SPORTS_CROSS_SELL,
  productType: ProductType.Tv,
  billPath: '/tv-broadband-talk',
} as const;

/** Returns the settings for TV over the internet or by satellite. */
export const getTvPlatform = (isZeltCustomer?: boolean | null) =>
  isZeltCustomer ? overTheInternet : bySatellite;
