import { fontFamilyNames } from './fonts';

const { orvoBold, orvoItalic, orvoMedium, orvoRegular } = fontFamilyNames;

export const brandFonts = {
  [orvoRegular]: require('assets/fonts/OrvoText-Regular.ttf'),
  [orvoMedium]: require('assets/fonts/OrvoText-Medium.ttf'),
  [orvoBold]: require('assets/fonts/OrvoText-Bold.ttf'),
  [orvoItalic]: require('assets/fonts/OrvoText-Italic.ttf'),
};
