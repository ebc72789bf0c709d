import MaskedView from '@react-native-masked-view/masked-view';
import { type GradientPosition, LinearGradient } from 'design/gradient';
import type { GradientColors } from 'design/theme';
import { Text, type TextProps } from './Text';
import { useHasHighContrast } from './useHasHighContrast';

export type GradientFillProps = Pick<TextProps, 'type' | 'bold' | 'style'> & {
  colors: GradientColors;
  position: GradientPosition;
  children: string;
};

/**
 * Renders text as a mask over a gradient. An invisible copy gives the gradient its size. If the
 * customer has chosen high contrast text, renders the text without the gradient.
 */
export function GradientFill({ colors, position, style, ...text }: GradientFillProps) {
  if (useHasHighContrast()) return <Text {...text} style={style} />;
  return (
    <MaskedView
      maskElement={<Text {...text} style={[style, { backgroundColor: 'transparent' }]} />}
    >
      <LinearGradient colors={colors} {...position}>
        <Text {...text} aria-hidden style={[style, { opacity: 0 }]} />
      </LinearGradient>
    </MaskedView>
  );
}
