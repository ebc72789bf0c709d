import { home } from 'config/copy/home';
import type { PromoItem } from 'design/promo';

/** The filters in the order of their chips. */
export const CustomerOffersCarouselState = { ALL: 'all', DEALS: 'deals', NEW: 'new' } as const;

export type OfferFilter =
  (typeof CustomerOffersCarouselState)[keyof typeof CustomerOffersCarouselState];

export type CardsByFilter = Record<OfferFilter, readonly PromoItem[]>;

export const offerFilters = Object.values(CustomerOffersCarouselState);

const { all, marketingOffers, nowTrending } = home.carousels.customerOffers.filterChips;

export const filterLabels: Record<OfferFilter, string> = {
  all,
  deals: marketingOffers,
  new: nowTrending,
};
