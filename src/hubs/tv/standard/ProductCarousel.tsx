import { BasicCarousel, CarouselHeader, useCarouselTileWidth } from 'design/lists';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { ProductTile } from 'design/tiles/ProductTile';
import { View } from 'react-native';
import type { ProductItem } from './groupProducts';

type Props = { header: string; items?: readonly ProductItem[]; testID?: string };

/** Shows two products side by side. A single product takes up the whole width. */
export function ProductCarousel({ header, items = [], testID = 'product-carousel' }: Props) {
  const { spacing } = useTheme();
  const styles = useThemedStyles(createStyles);
  const whole = useCarouselTileWidth();
  const half = (whole - spacing.m) / 2;

  if (items.length === 0) return null;
  return (
    <View accessibilityRole="toolbar" testID={testID}>
      <CarouselHeader header={header} itemCount={items.length} />
      <BasicCarousel
        items={items}
        styles={styles.list}
        renderItem={({ item: { forceFullWidth, ...tile }, index }) => (
          <View
            style={[
              styles.tile,
              { width: forceFullWidth || items.length === 1 ? whole : half },
              index === 0 && styles.first,
            ]}
            testID={`${testID}-${index}-container`}
          >
            <ProductTile {...tile} fullHeight />
          </View>
        )}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: { marginHorizontal: -spacing.l },
  tile: { marginTop: spacing.m, marginRight: spacing.m, marginBottom: spacing.s },
  first: { marginLeft: spacing.l },
}));
