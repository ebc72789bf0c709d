import type { GradientFillProps } from './GradientFill';
import { getTextFill } from './getTextFill';
import { Text } from './Text';

export const GradientFill = ({ colors, position, style, ...text }: GradientFillProps) => (
  <Text {...text} style={[style, getTextFill(colors, position)]} />
);
