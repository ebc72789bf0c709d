import { type CarouselChip, resolvePathForProductType } from 'shop/catalogue/chips';

/** Marks visits to the web shop that started on the hub. */
const CLICKABLE_PORTFOLIO_IRCT = 'myorvo-app-native-vendra-level-one';

/**
 * Returns the URL of the web shop's page for a kind of product. The page scrolls to the product in
 * `scrollRef`.
 */
export function getShopUrl(kind: CarouselChip, origin: string, scrollRef?: string) {
  // The reference of a primary puck ends in ":PRIMARY". A colon needs no encoding in a query.
  const encode = (text: string) => encodeURIComponent(text).replaceAll('%3A', ':');
  const scroll = scrollRef ? `scrollRef=${encode(scrollRef)}&` : '';
  const irct = `irct=${CLICKABLE_PORTFOLIO_IRCT}-${encode(origin)}`;
  return `/myorvo/tv/${resolvePathForProductType(kind)}?${scroll}${irct}`;
}
