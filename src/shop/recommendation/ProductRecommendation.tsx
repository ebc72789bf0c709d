import { productRecommendationTile } from 'config/copy/tv';
import { CatalogueContextEnum } from 'core/gateway/schema';
import { CarouselHeader } from 'design/lists';
import { themed, useThemedStyles } from 'design/theme';
import { useEffect } from 'react';
import { View } from 'react-native';
import { format, type TileList } from 'telemetry/analytics/tiles';
import { ProductCard } from './card/ProductCard';
import { ProductRecommendationPricing } from './card/ProductRecommendationPricing';
import { type Placement, useCatalogueProduct } from './useCatalogueProduct';

type Props = Placement & {
  optionalLinkAnalyticsElement?: string;
  /** Called after loading, with the card's tile or an empty list. */
  onLoad?: (tiles: TileList) => void;
  testID: string;
};

/**
 * Shows the product that the catalogue recommends for the screen in `context`, under "Suggested for
 * you".
 */
export function ProductRecommendation({
  channel,
  context,
  analyticsSection,
  onLoad,
  ...card
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { data, isLoading } = useCatalogueProduct({
    recommendationContext: CatalogueContextEnum.Recommendations,
    channel,
    context,
    analyticsSection,
  });

  const analyticsElement = data?.analyticsElement;
  useEffect(() => {
    if (isLoading) return;
    onLoad?.(format.each(analyticsSection, analyticsElement ? [{ analyticsElement }] : []));
  }, [isLoading, analyticsElement, analyticsSection, onLoad]);

  if (!data) return null;
  const { pricing, ...product } = data;
  return (
    <>
      <View style={styles.header}>
        <CarouselHeader header={productRecommendationTile.suggestedForYou} hideCount />
      </View>
      <ProductCard
        {...product}
        {...card}
        pricingComponent={<ProductRecommendationPricing pricing={pricing} />}
      />
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  header: { marginTop: spacing.l, marginHorizontal: spacing.l },
}));
