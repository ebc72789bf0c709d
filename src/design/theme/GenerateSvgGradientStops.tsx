import { Stop } from 'react-native-svg';
import { type GradientName, gradients } from './gradients';

/** The stops of a `LinearGradient` inside a drawing. */
export function GenerateSvgGradientStops(name: GradientName) {
  const colors = gradients[name];
  return colors.map((stopColor, index) => {
    const key = `${name}${index}`;
    const offset = index === 0 ? 0 : (index + 1) / colors.length;
    return <Stop key={key} offset={offset} stopColor={stopColor} />;
  });
}
