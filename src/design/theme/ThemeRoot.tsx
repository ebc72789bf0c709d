import type { PropsWithChildren } from 'react';
import { theme } from './theme';
import { useBrandFonts } from './useBrandFonts';
import { ThemeContext } from './useTheme';

export function ThemeRoot({ children }: PropsWithChildren) {
  const areFontsReady = useBrandFonts();
  return <ThemeContext value={theme}>{areFontsReady && children}</ThemeContext>;
}
