import { AMP_SCIDS, PACK_SCIDS, SET_UP_SCIDS } from 'core/products/productLists';

/** Offer categories. Each value is also the label of its filter chip. */
export const CarouselChips = {
  PACKS: 'Packs',
  SET_UP: 'Set-up',
  APPS_MARKETPLACE: 'App Subscriptions',
  ALL: 'All',
} as const;

export type CarouselChip = (typeof CarouselChips)[keyof typeof CarouselChips];

export function getProductType(code: string): CarouselChip {
  if (PACK_SCIDS.includes(code)) return CarouselChips.PACKS;
  if (SET_UP_SCIDS.includes(code)) return CarouselChips.SET_UP;
  return AMP_SCIDS.includes(code) ? CarouselChips.APPS_MARKETPLACE : CarouselChips.ALL;
}

const paths = {
  [CarouselChips.PACKS]: 'tv-packs',
  [CarouselChips.SET_UP]: 'home-setup',
  [CarouselChips.APPS_MARKETPLACE]: 'app-subscriptions',
  [CarouselChips.ALL]: 'tv-packs',
};

/** Returns the web shop page for this product type, relative to "/myorvo/tv/". */
export const resolvePathForProductType = (chip: CarouselChip) => paths[chip];
