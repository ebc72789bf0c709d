import { useFonts } from 'expo-font';
import { brandFonts } from './brandFonts';

/** True once text can be drawn, at worst in the system's own font. */
export function useBrandFonts() {
  const [isLoaded, error] = useFonts(brandFonts);
  return isLoaded || error !== null;
}
