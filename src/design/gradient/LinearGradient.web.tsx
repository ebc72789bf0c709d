import { View, type ViewStyle } from 'react-native';
import type { LinearGradientProps } from './LinearGradient';
import { toCssGradient } from './toCssGradient';

/**
 * Replaces the library's component, which measures its box to calculate the angle. Under an open
 * modal the box has no size, so the gradient had the wrong direction for a moment after the modal
 * closed.
 */
export function LinearGradient({
  colors,
  locations,
  start,
  end,
  style,
  ...view
}: LinearGradientProps) {
  const backgroundImage = toCssGradient({ colors, locations, start, end });
  return <View {...view} style={[style, { backgroundImage } as ViewStyle]} />;
}
