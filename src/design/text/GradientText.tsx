import type { GradientPosition } from 'design/gradient';
import {
  type GradientName,
  gradients,
  leftToRight,
  type TextVariant,
  themed,
  useThemedStyles,
} from 'design/theme';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CSMaskWrapper } from './CSMaskWrapper';
import { GradientFill } from './GradientFill';

type Props = {
  text: string;
  gradientStyle: GradientName;
  textType?: TextVariant;
  bold?: boolean;
  textAlign?: 'left' | 'center' | 'right';
  lineHeight?: number;
  gradientPosition?: GradientPosition;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessible?: boolean;
  /** Makes the text a heading of this level for screen readers. */
  'aria-level'?: number;
  isPII?: boolean;
};

/** Renders text in the colours of a gradient. */
export function GradientText({
  text,
  gradientStyle,
  textType,
  bold = false,
  textAlign = 'left',
  lineHeight,
  gradientPosition = leftToRight,
  style,
  testID,
  accessible = true,
  'aria-level': level,
  isPII = false,
}: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <CSMaskWrapper isPII={isPII}>
      <View
        // On phones, screen readers skip both the mask and the copy inside this view, so the view
        // itself needs the label.
        accessible={accessible}
        accessibilityLabel={text}
        accessibilityRole={level ? 'header' : undefined}
        aria-level={level}
        style={[styles.container, style, styles[textAlign]]}
        testID={testID}
      >
        <GradientFill
          colors={gradients[gradientStyle]}
          position={gradientPosition}
          type={textType}
          bold={bold}
          style={[{ textAlign }, !!lineHeight && { lineHeight }]}
        >
          {text}
        </GradientFill>
      </View>
    </CSMaskWrapper>
  );
}

const createStyles = themed(({ spacing }) => ({
  container: { marginHorizontal: spacing.s },
  left: { alignItems: 'flex-start' },
  center: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
}));
