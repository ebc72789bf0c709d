import type { GradientPosition } from 'design/gradient';
import { toCssGradient } from 'design/gradient/toCssGradient';
import type { GradientColors } from 'design/theme';
import type { TextStyle } from 'react-native';

/** Returns the style with which browsers fill text, including any nested text, with a gradient. */
export function getTextFill(colors: GradientColors, position: GradientPosition) {
  return {
    backgroundImage: toCssGradient({ colors, ...position }),
    backgroundClip: 'text',
    color: 'transparent',
    WebkitTextFillColor: 'transparent',
    // Lets browsers break a word that is wider than the page.
    maxWidth: '100%',
  } as TextStyle;
}
