import { LinearGradient } from 'design/gradient';
import { BasicCarousel } from 'design/lists';
import { Text } from 'design/text';
import { spacingScale, themed, useThemedStyles, useWindowSize } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type RailCarouselItem, RailItem, type RailLook } from './RailItem';

const TILE_WIDTH = 300;

type Props = RailLook & {
  heading?: string;
  items: readonly RailCarouselItem[];
  /** Ignored if there is a gradient. */
  carouselContainerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  testID?: string;
};

const describe = ({ accessibilityLabel, heading, description }: RailCarouselItem) =>
  accessibilityLabel ?? [heading, description].filter(isNotEmpty).join('. ');

/** Renders pictures side by side, each with a short caption. They cannot be pressed. */
export function RailCarousel({
  heading,
  items,
  carouselContainerStyle,
  headingStyle,
  testID = 'rail-carousel',
  ...look
}: Props) {
  const styles = useThemedStyles(createStyles);
  // Keeps a part of the next tile visible, even on the narrowest phone.
  const width = Math.min(TILE_WIDTH, useWindowSize().width - spacingScale['4xl']);
  const gradient = look.backgroundGradient;

  const rail = (
    <>
      {isNotEmpty(heading) && (
        <Text
          type="body1Secondary"
          accessibilityRole="header"
          aria-level={2}
          style={[styles.heading, gradient && styles.onGradient, headingStyle]}
          testID={`${testID}-heading`}
        >
          {heading}
        </Text>
      )}
      <BasicCarousel
        items={items}
        isReadOnly
        tileWidth={width + spacingScale.m}
        styles={styles.carousel}
        renderItem={({ item: { accessibilityHint: position, ...item }, index }) => (
          <View style={[styles.tile, { width }]}>
            <RailItem
              {...item}
              {...look}
              accessibilityLabel={`${describe(item)} ${position}`}
              position={position}
              testID={`${testID}-rail-item-${index}`}
            />
          </View>
        )}
      />
    </>
  );

  return gradient ? (
    <LinearGradient colors={gradient} style={styles.rail} testID={`${testID}-gradient-background`}>
      {rail}
    </LinearGradient>
  ) : (
    <View style={[styles.rail, styles.white, carouselContainerStyle]}>{rail}</View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  rail: { width: '100%', paddingVertical: spacing.l, overflow: 'hidden' },
  white: { backgroundColor: colors.white },
  heading: { marginHorizontal: spacing.sl, marginBottom: spacing.m },
  onGradient: { color: colors.white },
  carousel: { marginLeft: spacing.sl, marginRight: spacing.l },
  tile: { marginRight: spacing.m },
}));
