import type { GradientPosition } from 'design/gradient';
import { toCssGradient } from 'design/gradient/toCssGradient';
import type { GradientColors } from 'design/theme';
import type { TextStyle } from 'react-native';

/** The style by which a browser fills the letters of a text, and of all texts in it. */
export function getTextFill(colors: GradientColors, position: GradientPosition) {
  return {
    backgroundImage: toCssGradient({ colors, ...position }),
    backgroundClip: 'text',
    color: 'transparent',
    WebkitTextFillColor: 'transparent',
    // Breaks a word that is wider than the page.
    maxWidth: '100%',
  } as TextStyle;
}
