import { useFonts } from 'expo-font';
import { brandFonts } from './brandFonts';

/** Returns true when text can be rendered. If the fonts fail to load, the system font is used. */
export function useBrandFonts() {
  const [isLoaded, error] = useFonts(brandFonts);
  return isLoaded || error !== null;
}
