import { BasicCarousel, CarouselHeader, useCarouselTileWidth } from 'design/lists';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { MarketingTile, type MarketingTileProps } from './MarketingTile';

export type MarketingCarouselProps = {
  header: string;
  items?: readonly MarketingTileProps[];
  tileWidth?: number;
  voiceOverOff?: boolean;
  testID?: string;
};

export function MarketingCarousel({
  header,
  items = [],
  tileWidth,
  voiceOverOff = true,
  testID,
}: MarketingCarouselProps) {
  const styles = useThemedStyles(createStyles);
  const width = useCarouselTileWidth();

  if (items.length === 0) return null;
  return (
    <View accessibilityRole="toolbar" testID={testID}>
      <CarouselHeader header={header} itemCount={items.length} />
      <BasicCarousel
        items={items}
        renderItem={({ item, index }) => (
          <View style={[styles.tile, { width }, index === 0 && styles.first]}>
            <MarketingTile {...item} fullHeight voiceOverOff={voiceOverOff} />
          </View>
        )}
        styles={styles.list}
        tileWidth={tileWidth}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: { marginHorizontal: -spacing.m },
  tile: { marginTop: spacing.m, marginRight: spacing.m, marginBottom: spacing.xs },
  first: { marginLeft: spacing.m },
}));
