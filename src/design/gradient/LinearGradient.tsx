import type { GradientColors } from 'design/theme';
import { LinearGradient as NativeGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';

type Point = { x: number; y: number };

/** The start and end points of a gradient, as fractions of its box. */
export type GradientPosition = { start: Point; end: Point };

export type LinearGradientProps = ViewProps &
  Partial<GradientPosition> & {
    colors: GradientColors;
    /** The position of each colour along the gradient, from 0 to 1. */
    locations?: readonly [number, number, ...number[]];
  };

export const LinearGradient = (props: LinearGradientProps) => <NativeGradient {...props} />;
