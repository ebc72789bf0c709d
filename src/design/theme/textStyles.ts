import type { TextStyle } from 'react-native';
import { fontFamilyNames, fontSizes, fontWeightValues } from './fonts';
import { palette } from './palette';
import { spacingScale } from './spacingScale';

/** Darker than the palette's `grey50`, which is not readable on white. */
const quietGrey = '#757575';

const { body12, body14, body16, body18, body20 } = fontSizes;
const { heading20, heading24, heading28, heading32, heading36 } = fontSizes;

type Size = (typeof fontSizes)[keyof typeof fontSizes];

const inFont = (fontFamily: string) => (size: Size, color: string) => ({
  fontFamily,
  ...size,
  color,
});
const regular = inFont(fontFamilyNames.orvoRegular);
const medium = inFont(fontFamilyNames.orvoMedium);
const bold = inFont(fontFamilyNames.orvoBold);

/** All text styles of the app, by name. */
export const textStyles = {
  display1: regular(heading36, palette.grey70),
  display2: regular(heading32, palette.grey70),
  display5: { ...medium(heading28, palette.grey70), fontWeight: fontWeightValues.medium },
  display6: { ...medium(heading20, palette.grey70), fontWeight: fontWeightValues.medium },
  display7: { ...medium(body16, palette.textPrimary), fontWeight: fontWeightValues.medium },
  display5Offer: { ...medium(heading28, palette.orange), fontWeight: fontWeightValues.medium },
  heading1: regular(heading28, palette.grey70),
  heading2: regular(heading24, palette.grey70),
  heading3: { ...medium(body18, palette.textPrimary), fontWeight: fontWeightValues.medium },
  body1: regular(body20, palette.grey70),
  body1Spaced: { ...regular(body20, palette.grey70), lineHeight: 28 },
  body1Medium: medium(body20, palette.grey70),
  screenHeading: medium(body18, palette.grey70),
  screenSubHeading: regular(body18, palette.grey70),
  body1Secondary: regular(body18, palette.grey70),
  body2: regular(body16, palette.grey70),
  body2Medium: medium(body16, palette.grey70),
  body2Secondary: regular(body16, quietGrey),
  body3: regular(body14, palette.grey70),
  body3Secondary: regular(body14, quietGrey),
  caption: regular(body12, palette.grey70),
  tabBarActiveDeprecated: bold(body12, palette.primaryDark),
  tabBarInactiveDeprecated: regular(body12, quietGrey),
  tabBarActive: regular(body12, palette.blue),
  tabBarInactive: regular(body12, palette.grey70),
  navListItemAction: { ...regular(body20, palette.action), fontWeight: fontWeightValues.regular },
  carouselCount: bold(body12, palette.white),
  simDataDialTitle: { ...regular(body20, palette.grey70), fontWeight: fontWeightValues.regular },
  simDataDialCaption: { ...regular(body12, palette.grey70), fontWeight: fontWeightValues.regular },
  primaryButton: medium(body18, palette.white),
  secondaryButton: regular(body18, palette.blue),
  largeTileTitle: regular(heading24, palette.white),
  link: regular(body16, palette.primaryDark),
  linkUnderlined: { ...regular(body16, palette.primaryDark), textDecorationLine: 'underline' },
  informationTitle: medium(body16, palette.blue),
  mediumBodyBlue16: medium(body16, palette.blue),
  mediumBodyBlue18: medium(body18, palette.blue),
  toastNotification: { ...medium(body16, palette.white), paddingLeft: spacingScale.s },
  mobileBanner: medium(body18, palette.white),
  textInput: regular(body18, palette.grey70),
  legal: regular(body16, palette.textPrimary),
  productOptionsLegal: regular(body14, palette.textPrimary),
  productOptionsError: regular(body16, palette.negative),
  informationText: regular(body16, palette.grey70),
} satisfies Record<string, TextStyle>;

export type TextVariant = keyof typeof textStyles;

export const TextStyleNames = Object.keys(textStyles) as TextVariant[];
