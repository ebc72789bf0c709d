import type { PropsWithChildren } from 'react';
import { theme } from './theme';
import { useBrandFonts } from './useBrandFonts';
import { ThemeContext } from './useTheme';

export function ThemeRoot({ children }: PropsWithChildren) {
  const canWrite = useBrandFonts();
  return <ThemeContext value={theme}>{canWrite && children}</ThemeContext>;
}
