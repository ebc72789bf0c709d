import MaskedView from '@react-native-masked-view/masked-view';
import { type GradientPosition, LinearGradient } from 'design/gradient';
import type { GradientColors } from 'design/theme';
import { Text, type TextProps } from './Text';

export type GradientFillProps = Pick<TextProps, 'type' | 'bold' | 'style'> & {
  colors: GradientColors;
  position: GradientPosition;
  children: string;
};

/** The text is cut out of a gradient, which takes its size from a copy that nobody sees. */
export function GradientFill({ colors, position, style, ...text }: GradientFillProps) {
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
