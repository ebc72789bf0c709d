import { Text } from 'design/text';
import { labelOnPhones, VisuallyHidden } from 'design/text/accessibleName';
import type { TextProps } from 'design/text/Text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';

type Words = { displayText: string; accessibilityLabel?: string };

type Props = {
  highlight?: string;
  /** The package's name and price. */
  children: ReactNode;
  speed: { figure: ReactNode; unit: Words; caption: Words };
};

/** Renders a package with its price next to its speed. Both countries use this card. */
export function PackageCard({ highlight, children, speed: { figure, unit, caption } }: Props) {
  const styles = useThemedStyles(createStyles);
  const isStacked = useIsFontScaled();

  return (
    <View style={styles.card} testID="package-container">
      {!!highlight && (
        <View style={styles.badge}>
          <Text type="caption" bold style={styles.badgeText}>
            {highlight}
          </Text>
        </View>
      )}
      <View style={[styles.details, !isStacked && styles.row]} testID="package-details-container">
        <View
          style={[styles.offer, !isStacked && styles.besideSpeed]}
          testID="name-and-price-container"
        >
          {children}
        </View>
        <View accessible style={!isStacked && styles.atEnd} testID="speed-and-caption-container">
          <View style={styles.speed} testID="speed-container">
            {figure}
            <Abbreviation {...unit} type="body3" testID="speed-suffix" />
          </View>
          <Abbreviation {...caption} type="caption" testID="speed-caption" />
        </View>
      </View>
    </View>
  );
}

/**
 * Renders an abbreviation that screen readers read out in full. Browsers ignore the accessibility
 * label of plain text, so on the web the long form is rendered as hidden text.
 */
const Abbreviation = ({
  displayText,
  accessibilityLabel,
  ...look
}: Words & Pick<TextProps, 'type' | 'testID'>) => (
  <View>
    <Text
      {...look}
      accessibilityLabel={labelOnPhones(accessibilityLabel)}
      aria-hidden={!!accessibilityLabel && Platform.OS === 'web'}
    >
      {displayText}
    </Text>
    <VisuallyHidden>{accessibilityLabel}</VisuallyHidden>
  </View>
);

const createStyles = themed(({ borders, colors, spacing }) => ({
  // Without a shadow, because only what can be pressed is raised.
  card: { ...borders.default, borderColor: colors.grey10 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    borderTopLeftRadius: borders.borderRadius.regular,
    borderBottomRightRadius: borders.borderRadius.regular,
    // White text on the brand's own orange would have too little contrast.
    backgroundColor: colors.attentionDark,
  },
  badgeText: { color: colors.white },
  details: { gap: spacing.sm, padding: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center' },
  offer: { gap: spacing.s },
  besideSpeed: { flex: 1 },
  atEnd: { alignItems: 'flex-end' },
  speed: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.xs },
}));
