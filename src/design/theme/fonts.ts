/** The names under which the four brand fonts are loaded. */
export const fontFamilyNames = {
  orvoRegular: 'OrvoText-Regular',
  orvoBold: 'OrvoText-Bold',
  orvoItalic: 'OrvoText-Italic',
  orvoMedium: 'OrvoTextMedium',
} as const;

export const fontWeightValues = {
  thin: '100',
  extraLight: '200',
  light: '300',
  regular: '400',
  medium: '500',
  semiBold: '600',
  bold: '700',
  extraBold: '800',
  black: '900',
} as const;

export const fontSizes = {
  body12: { fontSize: 12, lineHeight: 16 },
  body14: { fontSize: 14, lineHeight: 18 },
  body16: { fontSize: 16, lineHeight: 20 },
  body18: { fontSize: 18, lineHeight: 22 },
  body20: { fontSize: 20, lineHeight: 24 },
  heading20: { fontSize: 20, lineHeight: 24 },
  heading24: { fontSize: 24, lineHeight: 28 },
  heading28: { fontSize: 28, lineHeight: 32 },
  heading32: { fontSize: 32, lineHeight: 36 },
  heading36: { fontSize: 36, lineHeight: 40 },
} as const;
