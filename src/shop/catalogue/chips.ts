import { AMP_SCIDS, PACK_SCIDS, SET_UP_SCIDS } from 'core/products/productLists';

/** The kinds of offer. Each is also the label of its chip. */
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

/** The page of the web shop, under "/myorvo/tv/", on which this kind is sold. */
export const resolvePathForProductType = (chip: CarouselChip) => paths[chip];
