import { useContext } from 'react';
import { FontScaleContext } from './FontScaleContext';

// Browsers reveal the user's text size only as the page's font size, which is 16 by default.
const browserFontScale =
  Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1;

export const useFontScale = () => useContext(FontScaleContext) ?? browserFontScale;
