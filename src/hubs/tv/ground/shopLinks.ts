import { type CarouselChip, resolvePathForProductType } from 'shop/catalogue/chips';

/** Tells the web shop that a visit began on the hub. */
const CLICKABLE_PORTFOLIO_IRCT = 'myorvo-app-native-vendra-level-one';

/** The shop's page for a kind of product, scrolled to one of them if that is named. */
export function getShopUrl(kind: CarouselChip, origin: string, scrollRef?: string) {
  // A first puck's code holds a colon, which a query may keep.
  const encode = (text: string) => encodeURIComponent(text).replaceAll('%3A', ':');
  const scroll = scrollRef ? `scrollRef=${encode(scrollRef)}&` : '';
  const irct = `irct=${CLICKABLE_PORTFOLIO_IRCT}-${encode(origin)}`;
  return `/myorvo/tv/${resolvePathForProductType(kind)}?${scroll}${irct}`;
}
