/** Distances in points. */
export const spacingScale = {
  none: 0,
  xxs: 2,
  xs: 4,
  s: 8,
  ssm: 10,
  sm: 12,
  m: 16,
  ml: 20,
  sl: 22,
  l: 24,
  xl: 32,
  '2xl': 40,
  '3xl': 48,
  '4xl': 56,
  '5xl': 60,
  '6xl': 64,
} as const;

export type SpacingStep = keyof typeof spacingScale;
