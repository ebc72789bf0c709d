import MaskedView from '@react-native-masked-view/masked-view';
import type { GradientColors } from 'design/theme';
import { LinearGradient } from 'expo-linear-gradient';
import { Text, type TextProps } from './Text';

type Point = { x: number; y: number };

/** Where a gradient begins and ends, as parts of its box. */
export type GradientPosition = { start: Point; end: Point };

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
