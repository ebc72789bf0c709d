import type { ContentPod } from 'core/content';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { getProductType, resolvePathForProductType } from '../../catalogue/chips';
import { productCtaKeys } from '../../catalogue/productKeys';
import type { ProductContent } from '../../catalogue/useVendraProductContent';
import { transformMedia } from '../../hero/formattedMedia';

export type CrossSellItem = ReturnType<typeof mapCrossSellItem>;

function mapCrossSellItem({ reference, heading = '', media, thumbnail, ctas }: ProductContent) {
  const analyticsElement = toAnalyticsElement(reference).replaceAll('_', '-');
  const path = resolvePathForProductType(getProductType(reference));
  const url = `/myorvo/tv/${path}?irct=myorvo-app-native-pdp-${analyticsElement}-cross-sell-tile`;
  return {
    reference,
    analyticsElement,
    title: heading,
    image: transformMedia(media).media,
    logo: { source: { uri: thumbnail.url }, altText: thumbnail.description },
    cta: ctas?.find(({ key }) => key === productCtaKeys.ctaKeyConstant) ?? { url },
  };
}

/** Keeps the order of the catalogue and omits products without content. */
export const transformCrossSellCarousel = (
  products: readonly { reference: string | null }[] = [],
  records: readonly ProductContent[] = [],
  pod?: ContentPod,
) => ({
  heading: pod?.heading ?? '',
  items: products
    .flatMap(({ reference }) => records.find((record) => record.reference === reference) ?? [])
    .map(mapCrossSellItem),
});
