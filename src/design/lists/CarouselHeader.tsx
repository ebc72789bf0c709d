import { Text } from 'design/text';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

/** Distinguishes the test ids of several carousels on one screen. */
export const CarouselType = { SIMS: 'sims', DEVICES: 'devices' } as const;

type Props = {
  header: string;
  itemCount?: number;
  hideCount?: boolean;
  carouselType?: (typeof CarouselType)[keyof typeof CarouselType];
  type?: TextVariant;
};

export function CarouselHeader({
  header,
  itemCount = 0,
  hideCount = false,
  carouselType,
  type = 'body1',
}: Props) {
  const styles = useThemedStyles(createStyles);
  const suffix = carouselType ? `-${carouselType}` : '';

  return (
    <View
      accessible
      accessibilityRole="header"
      aria-level={2}
      accessibilityLabel={header}
      style={styles.row}
      testID="carousel-header-container"
    >
      <Text type={type} testID={`carousel-header-text${suffix}`}>
        {header}
      </Text>
      {!hideCount && (
        <View aria-hidden style={styles.badge}>
          <Text type="carouselCount" testID={`carousel-header-item-count${suffix}`}>
            {itemCount}
          </Text>
        </View>
      )}
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 28,
    minHeight: spacing.ml,
    paddingHorizontal: spacing.m,
    borderRadius: borders.borderRadius.pill,
    backgroundColor: colors.carouselCount,
  },
}));
