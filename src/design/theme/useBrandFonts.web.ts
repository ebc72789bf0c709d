import { brandFonts } from './brandFonts';

// Each file holds one weight; left alone, the browser thickens and slants them by itself.
document.documentElement.style.fontSynthesis = 'none';

// The browser fetches a font when it first writes in it, and uses another until it has arrived.
for (const [family, address] of Object.entries(brandFonts)) {
  document.fonts.add(new FontFace(family, `url(${address})`, { display: 'swap' }));
}

export const useBrandFonts = () => true;
