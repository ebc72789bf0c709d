import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { InnerCardContainer, type InnerCardContainerProps } from './InnerCardContainer';

export type CardProps = InnerCardContainerProps &
  Omit<PressableWithAnalyticsProps, 'children' | 'opacity' | 'underlayColor' | 'style'> & {
    /** Rendered above the card's surface. */
    header?: ReactNode;
    /**
     * Rendered below the surface of a pressable card. Pressing the footer does not press the card.
     */
    footer?: ReactNode;
    showFooter?: boolean;
    shadow?: boolean;
    fullHeight?: boolean;
    style?: StyleProp<ViewStyle>;
    innerStyle?: StyleProp<ViewStyle>;
  };

/** Renders a raised surface. With `onPress`, the whole surface can be pressed. */
export function Card({
  children,
  gradientStyle,
  colorStyle,
  border,
  noPadding = false,
  topBar,
  header,
  footer,
  showFooter = false,
  shadow = true,
  fullHeight = false,
  style,
  innerStyle,
  onPress,
  onLongPress = onPress,
  accessible = true,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
  testID,
  ...pressable
}: CardProps) {
  const styles = useThemedStyles(createStyles);

  const surface = {
    accessible,
    accessibilityLabel,
    accessibilityHint,
    accessibilityRole,
    importantForAccessibility: accessible ? 'yes' : 'no',
    testID,
  } as const;
  const surfaceStyle = [
    styles.surface,
    fullHeight && styles.fullHeight,
    !!header && styles.underHeader,
    innerStyle,
  ];
  const body = (
    <InnerCardContainer
      border={border}
      topBar={topBar}
      noPadding={showFooter || noPadding}
      {...(!showFooter && { gradientStyle, colorStyle })}
    >
      {children}
    </InnerCardContainer>
  );

  return (
    <View style={[styles.card, shadow && styles.raised, style]}>
      {header && (
        <View style={styles.header} testID={`${testID}-header`}>
          {header}
        </View>
      )}
      {onPress ? (
        <>
          <PressableWithAnalytics
            {...pressable}
            {...surface}
            onPress={onPress}
            onLongPress={onLongPress}
            style={[surfaceStyle, showFooter && styles.aboveFooter]}
          >
            {body}
          </PressableWithAnalytics>
          {showFooter && footer}
        </>
      ) : (
        <View {...surface} style={surfaceStyle}>
          {body}
        </View>
      )}
    </View>
  );
}

const createStyles = themed(({ borders, colors, shadows, spacing }) => ({
  // Without `minHeight`, browsers give stacked cards equal heights and cut off long ones.
  card: { flex: 1, minHeight: 'auto', backgroundColor: colors.white },
  raised: { borderRadius: borders.borderRadius.regular, ...shadows.tile },
  header: { padding: spacing.m },
  surface: {
    flexGrow: 1,
    overflow: 'hidden',
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.cardPrimaryBackground,
  },
  fullHeight: { height: '100%' },
  underHeader: { backgroundColor: colors.grey5 },
  aboveFooter: { paddingHorizontal: spacing.l, paddingVertical: spacing.sm },
}));
