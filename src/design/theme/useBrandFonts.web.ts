import { useFonts } from 'expo-font';
import { brandFonts } from './brandFonts';

// Each file holds one weight; left alone, the browser thickens and slants them by itself.
document.documentElement.style.fontSynthesis = 'none';

export function useBrandFonts() {
  useFonts(brandFonts);
  return true;
}
