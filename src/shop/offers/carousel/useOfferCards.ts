import { type DataLayer, useDataLayer } from 'core/dataLayer/useDataLayer';
import type { PromoCardProps } from 'design/promo';
import { EventError } from 'helpers/events';
import { useMemo } from 'react';
import { useStableHandler } from 'webPages/webView/useStableHandler';
import type { MarketingTileProps } from '../marketing/MarketingTile';
import { addQELMLoggingToPromoCardOnPressEvent } from './offerLogs';

/** Memoises the cards by value, because the offers are new objects in every render. */
export function useOfferCards(
  offers: readonly MarketingTileProps[],
  analyticsSectionName: string,
  location: string,
) {
  const { emitEvent } = useDataLayer();
  const serialisedOffers = JSON.stringify(offers);
  // The text does not contain the links. Editors can correct one while the app is running.
  const open = useStableHandler((index: number) => offers[index]?.onPress?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: changes whenever the offers do
  return useMemo(
    () =>
      offers
        .map((offer, index) => ({ ...offer, onPress: () => open(index) }))
        .map(transformMarketingTilePropsToPromoCardProps(emitEvent, location))
        .flatMap((card) => (card ? { ...card, analyticsSectionName } : []))
        .map(addQELMLoggingToPromoCardOnPressEvent(emitEvent, location)),
    [serialisedOffers],
  );
}

const transformMarketingTilePropsToPromoCardProps =
  (emitEvent: DataLayer['emitEvent'], location: string) =>
  ({ image, ...tile }: MarketingTileProps): PromoCardProps | undefined => {
    if (!image?.uri) {
      const message = `MarketingTileProps image uri is undefined for ${tile.title}`;
      emitEvent(EventError.APP_ERROR, location, { message });
      return undefined;
    }
    return {
      title: tile.title,
      subtitle: tile.subtitle,
      imageSrc: image.uri,
      headerType: tile.headerType,
      accessibilityLabel: tile.accessibilityLabel,
      accessibilityHint: tile.accessibilityHint,
      analyticsElement: tile.analyticsElement,
      onPress: tile.onPress,
      testID: tile.testID,
    };
  };
