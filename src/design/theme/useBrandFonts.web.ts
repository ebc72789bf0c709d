import { brandFonts } from './brandFonts';

// Stops browsers from making their own bold and italic versions of these fonts.
document.documentElement.style.fontSynthesis = 'none';

// The browser downloads a font when the page first uses it, and shows a fallback font until then.
for (const [family, address] of Object.entries(brandFonts)) {
  document.fonts.add(new FontFace(family, `url(${address})`, { display: 'swap' }));
}

export const useBrandFonts = () => true;
