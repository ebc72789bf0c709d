import { useContext } from 'react';
import { FontScaleContext } from './FontScaleContext';

// A browser tells its text size only through the page's own, which is 16 unless the user changes it.
const browserFontScale =
  Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1;

export const useFontScale = () => useContext(FontScaleContext) ?? browserFontScale;
