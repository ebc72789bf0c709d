import type { TextStyle } from 'react-native';
import type { GradientFillProps } from './GradientFill';
import { Text } from './Text';

export function GradientFill({ colors, position, style, ...text }: GradientFillProps) {
  const { start, end } = position;
  const angle = Math.atan2(end.x - start.x, start.y - end.y);
  const fill = {
    backgroundImage: `linear-gradient(${angle}rad, ${colors.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
    // Breaks a word that is wider than the page.
    maxWidth: '100%',
  };
  return <Text {...text} style={[style, fill as TextStyle]} />;
}
