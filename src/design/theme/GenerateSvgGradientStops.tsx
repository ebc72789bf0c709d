import { Stop } from 'react-native-svg';
import { type GradientName, gradients } from './gradients';

/** Returns the stops for an SVG `LinearGradient`. */
export function GenerateSvgGradientStops(name: GradientName) {
  const colors = gradients[name];
  return colors.map((stopColor, index) => {
    const key = `${name}${index}`;
    const offset = index === 0 ? 0 : (index + 1) / colors.length;
    return <Stop key={key} offset={offset} stopColor={stopColor} />;
  });
}
