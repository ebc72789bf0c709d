import type { Theme } from './theme';
import { useFontScale } from './useFontScale';
import { useTheme } from './useTheme';

const thresholds = {
  regular: 'regularFontScale',
  large: 'mediumFontScale',
  extraLarge: 'largeFontScale',
  xxl: 'maxFontScale',
} as const satisfies Record<string, keyof Theme['typography']['threshold']>;

export function useIsFontScaled(level: keyof typeof thresholds = 'large') {
  const { threshold } = useTheme().typography;
  return useFontScale() > threshold[thresholds[level]];
}
