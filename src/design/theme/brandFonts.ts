import { FontDisplay } from 'expo-font';
import { fontFamilyNames } from './fonts';

const { orvoBold, orvoItalic, orvoMedium, orvoRegular } = fontFamilyNames;

// Browsers write in another font until ours has arrived.
const display = FontDisplay.SWAP;

export const brandFonts = {
  [orvoRegular]: { uri: require('assets/fonts/OrvoText-Regular.ttf'), display },
  [orvoMedium]: { uri: require('assets/fonts/OrvoText-Medium.ttf'), display },
  [orvoBold]: { uri: require('assets/fonts/OrvoText-Bold.ttf'), display },
  [orvoItalic]: { uri: require('assets/fonts/OrvoText-Italic.ttf'), display },
};
