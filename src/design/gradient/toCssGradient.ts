import type { LinearGradientProps } from './LinearGradient';

const top = { x: 0.5, y: 0 };
const bottom = { x: 0.5, y: 1 };

/** Returns the gradient as a CSS image that does not depend on the size of its box. */
export function toCssGradient({
  colors,
  locations,
  start = top,
  end = bottom,
}: Pick<LinearGradientProps, 'colors' | 'locations' | 'start' | 'end'>) {
  const angle = Math.atan2(end.x - start.x, start.y - end.y);
  const stops = colors.map((color, index) => {
    const location = locations?.[index];
    return location === undefined ? color : `${color} ${location * 100}%`;
  });
  return `linear-gradient(${angle}rad, ${stops.join(', ')})`;
}
