import type { GradientColors } from 'design/theme';
import { LinearGradient as NativeGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';

type Point = { x: number; y: number };

/** Where a gradient begins and ends, as parts of its box. */
export type GradientPosition = { start: Point; end: Point };

export type LinearGradientProps = ViewProps &
  Partial<GradientPosition> & {
    colors: GradientColors;
    /** Where each colour sits along the way, from 0 to 1. */
    locations?: readonly [number, number, ...number[]];
  };

export const LinearGradient = (props: LinearGradientProps) => <NativeGradient {...props} />;
