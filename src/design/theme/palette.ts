/** Fixed colours for code outside the theme. A few names differ from the theme's. */
export const palette = {
  // Greys
  white: '#FFFFFF',
  grey2: '#FAFAFA',
  grey5: '#F2F2F2',
  grey10: '#E6E6E6',
  grey20: '#CCCCCC',
  grey40: '#999999',
  grey50: '#909090',
  grey70: '#4D4D4D',
  grey80: '#333333',
  black: '#000000',
  textPrimary: '#4A4A4A',

  // Blues and purples
  blue: '#000FF5',
  purplePrimary: '#000FF5',
  iconPrimary: '#0010f5',
  primaryLight: '#0097F5',
  primaryMedium: '#0074BD',
  primaryDark: '#000CC4',
  purpleLight: '#7D7CA3',
  purpleDark: '#505074',
  // A shade darker than the brand's colour, so that links are readable on `grey5` too.
  action: '#0071C2',
  productBusiness: '#0037FF',
  vorletPrimary: '#0000C5',
  tvPrimary: '#5C29F9',
  bbPrimary: '#8E2AE6',
  lumira: '#091153',

  // Status colours
  positive: '#007E13',
  positiveMedium: '#108823',
  positiveDark: '#00650F',
  negative: '#DD1717',
  negativeDark: '#B11212',
  attention: '#F15A22',
  attentionDark: '#CC3F06',
  orange: '#F15A22',
  orangeLight: '#F64B2A',
  criticalRed: '#C1481B',
  environmental: '#1AAB31',
  environmentalDark: '#17992C',
  goldStar: '#C28724',

  // Backgrounds and shadows
  greenBackground: '#E1F2E4',
  orangeBackground: '#FFF5E5',
  urgentRed: '#FFF2F2',
  shadowGrey: '#C4C4C426',
  shadowGreen: '#052309',

  // Password strength
  passwordWeak: '#C40000',
  passwordMedium: '#F15A22',
  passwordStrong: '#16AC2E',

  // Device states
  deviceOnline: '#007E13',
  deviceOffline: '#E6E6E6',

  // Translucent colours. The last two digits are the alpha value.
  translucentDark: '#00000066',
  translucentWhite: '#FFFFFFC0',
  translucent20EnvironmentalDark: '#17992C33',
  translucent48EnvironmentalDark: '#1AAB317A',
  translucent16Negative: '#DD171729',
  translucent10Negative: '#DD171710',
  translucent16PrimaryLight: '#0097F529',
  translucent10TextPrimary: '#4A4A4A10',
  translucent10Positive: '#007E1310',
  translucent25NegativeDark: '#B1121240',
} as const;

export const rgbaColors = {
  grey10: 'rgba(230, 230, 230, 1)',
  grey40: 'rgba(153, 153, 153, 1)',
  primaryBlue: 'rgba(0, 15, 245, 1)',
} as const;
