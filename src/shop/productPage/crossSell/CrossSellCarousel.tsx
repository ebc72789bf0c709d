import { BasicCarousel, CarouselHeader, useCarouselTileWidth } from 'design/lists';
import { LoadingLayout } from 'design/status';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { useVendraNavigation } from 'webPages/actions/catalogue/useVendraNavigation';
import { OfferTile } from '../../catalogue/OfferTile';
import type { CrossSellItem } from './crossSellItems';
import { useCrossSellCarousel } from './useCrossSellCarousel';

export function CrossSellCarouselController() {
  const { crossSellCarousel, isLoading, isError } = useCrossSellCarousel();
  if (isError) return null;
  if (isLoading) return <LoadingLayout />;
  return crossSellCarousel.items.length > 0 && <CrossSellCarousel {...crossSellCarousel} />;
}

function CrossSellCarousel({ heading, items }: { heading: string; items: CrossSellItem[] }) {
  const styles = useThemedStyles(createStyles);
  const width = useCarouselTileWidth();
  const { nav } = useVendraNavigation();

  return (
    <View style={styles.carousel} testID="cross-sell-carousel-container">
      <CarouselHeader header={heading} itemCount={items.length} />
      <BasicCarousel
        items={items}
        renderItem={({ item: { title, image, logo, cta, analyticsElement }, index }) => (
          <View style={[styles.tile, { width }]}>
            <OfferTile
              title={title}
              image={image?.source}
              logo={logo.source}
              fullHeight
              accessibilityLabel={title}
              accessibilityHint={`item ${index + 1} of ${items.length}`}
              analyticsElement={analyticsElement}
              onPress={() => nav({ testID: 'cross-sell-webview', title, url: cta.url ?? '' })}
              testID={`cross-sell-item-${index}`}
            />
          </View>
        )}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  carousel: { marginVertical: spacing.m },
  tile: { marginTop: spacing.m, marginBottom: spacing.xs, marginRight: spacing.m },
}));
