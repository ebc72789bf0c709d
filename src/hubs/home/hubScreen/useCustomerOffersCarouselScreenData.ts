import { useNavigation } from '@react-navigation/native';
import { selectPodByKey } from 'content/page';
import type { ContentMedia, PageVariant } from 'core/content';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { ScreenNames } from 'helpers/screens';
import { useMemo } from 'react';

function getLogoUrl({ context, logo }: ContentMedia) {
  const variant = Array.isArray(context) ? context[0]?.variant : undefined;
  const onLight = variant?.key === 'logo-light-background' ? variant.assets?.[0]?.url : undefined;
  return onLight ?? logo?.url;
}

/**
 * Returns the route params of each offer's page. Leaves out offers without a picture, title,
 * subtitle or description.
 */
export const readCustomerOffers = (page?: PageVariant | null) =>
  (selectPodByKey(page, 'zuviz3.homePage.customerOffers')?.children ?? []).flatMap((offer) => {
    const { sub_heading: title, heading: subtitle, body_text: description } = offer;
    const media = offer.media?.[0];
    if (!media?.asset?.url || !title || !subtitle || !description) return [];
    return {
      title,
      subtitle,
      description,
      image: { uri: media.asset.url },
      imageDimensions: media.asset_focal_point?.imageDimensions,
      logo: { uri: getLogoUrl(media) },
      logoDimensions: media.logo_blurhash?.imageDimensions,
    };
  });

/** Returns the offers as tiles. Each tile opens the page of its offer. */
export function useCustomerOffersCarouselScreenData(page?: PageVariant | null) {
  const { navigate } = useNavigation();
  return useMemo(
    () =>
      readCustomerOffers(page).map((offer) => ({
        title: offer.title,
        subtitle: offer.subtitle,
        image: offer.image,
        accessibilityLabel: `${offer.title}. ${offer.subtitle}.`,
        analyticsElement: formatStringForAdobeAnalytics(offer.title),
        onPress: () => navigate(ScreenNames.CUSTOMER_CONTENT_OFFERS_DESTINATION_SCREEN, offer),
      })),
    [page, navigate],
  );
}
