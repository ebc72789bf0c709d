import type { GradientColors } from 'design/theme';
import type { TextStyle } from 'react-native';
import type { GradientPosition } from './GradientFill';

/** The style by which a browser fills the letters of a text, and of all texts in it. */
export function getTextFill(colors: GradientColors, { start, end }: GradientPosition) {
  const angle = Math.atan2(end.x - start.x, start.y - end.y);
  return {
    backgroundImage: `linear-gradient(${angle}rad, ${colors.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
    WebkitTextFillColor: 'transparent',
    // Breaks a word that is wider than the page.
    maxWidth: '100%',
  } as TextStyle;
}
