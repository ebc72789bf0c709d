import { Text } from 'design/text';
import { palette, themed, useTheme, useThemedStyles, useWindowSize } from 'design/theme';
import { View } from 'react-native';

type Props = { title: string; alignment?: 'right' | 'center'; textColor?: string; testID?: string };

/**
 * The banner's size depends on the window's height. This limit keeps it small in tall browser
 * windows.
 */
const TALLEST_PHONE = 932;

/** A label that looks like a ribbon folded over the top edge of its parent. */
export function Highlight({
  title,
  alignment = 'right',
  textColor,
  testID = 'highlight-component',
}: Props) {
  const { colors, typography } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { width, height: windowHeight } = useWindowSize();
  const height = Math.min(windowHeight, TALLEST_PHONE);
  const overhang = width * 0.01;
  const isRight = alignment === 'right';

  return (
    <View
      style={[
        styles.banner,
        { top: height * -0.005 },
        isRight ? { right: -overhang } : styles.centred,
      ]}
      testID={testID}
    >
      <View
        style={[
          styles.label,
          { minHeight: height * 0.045, minWidth: width * 0.3 },
          isRight ? styles.squareBelow : styles.squareAbove,
        ]}
        testID={`${testID}-container`}
      >
        <Text
          maxFontSizeMultiplier={typography.threshold.regularFontScale}
          style={{ color: textColor ?? colors.white }}
          testID={`${testID}-title`}
          type="mobileBanner"
        >
          {title}
        </Text>
      </View>
      <View
        style={[
          styles.fold,
          { borderLeftWidth: overhang },
          isRight
            ? { top: '100%', right: 0, borderBottomWidth: overhang }
            : { top: 0, left: '100%', borderTopWidth: height * 0.005 },
        ]}
      />
    </View>
  );
}

const createStyles = themed(({ borders, colors, shadows, spacing }) => ({
  // Android stacks views by elevation, so the banner needs a higher one than the card.
  banner: { position: 'absolute', zIndex: 1, elevation: shadows.tile.elevation + 1 },
  centred: { alignSelf: 'center' },
  label: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.attentionDark,
  },
  squareBelow: { borderBottomRightRadius: 0 },
  squareAbove: { borderTopRightRadius: 0 },
  fold: { position: 'absolute', borderColor: 'transparent', borderLeftColor: palette.textPrimary },
}));
