import { LinearGradient } from 'design/gradient';
import {
  type GradientName,
  gradients,
  leftToRight,
  palette,
  rgbaColors,
  themed,
  useThemedStyles,
} from 'design/theme';
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

const lineColors = { ...rgbaColors, ...palette };

export type InnerCardContainerProps = PropsWithChildren<{
  /** Adds a gradient line along the card's bottom edge. */
  gradientStyle?: GradientName;
  /** Adds a line in one colour along the card's bottom edge. */
  colorStyle?: keyof typeof lineColors;
  border?: boolean;
  noPadding?: boolean;
  topBar?: ReactNode;
  testID?: string;
}>;

/** Renders the content of a card, from the top bar to the line along the bottom edge. */
export function InnerCardContainer({
  children,
  gradientStyle,
  colorStyle,
  border = false,
  noPadding = false,
  topBar,
  testID,
}: InnerCardContainerProps) {
  const styles = useThemedStyles(createStyles);

  return (
    <View style={styles.container} testID={testID}>
      {topBar}
      <View style={[!noPadding && styles.padded, border && styles.border]}>{children}</View>
      {gradientStyle && (
        <LinearGradient
          colors={gradients[gradientStyle]}
          {...leftToRight}
          style={styles.underscore}
          testID="inner-card-gradient"
        />
      )}
      {colorStyle && (
        <View
          style={[styles.underscore, { backgroundColor: lineColors[colorStyle] }]}
          testID="inner-card-block-gradient"
        />
      )}
    </View>
  );
}

const createStyles = themed(({ borders, spacing, underscore }) => ({
  container: { flex: 1, justifyContent: 'space-between' },
  padded: { flexGrow: 1, justifyContent: 'center', padding: spacing.l },
  border: borders.gradientCardBorder,
  underscore: { width: '100%', height: underscore.height },
}));
