import { designTokens } from './designTokens';

const { attention, black, negative, positive, primary, surfaces, white } = designTokens.colors;
const { grey2, grey5, grey10, grey20, grey40, grey50, grey70, grey80 } = designTokens.colors;
const { loyalty, regional } = designTokens.gradients;

export function toUpperCaseValues<Name extends string>(map: Record<Name, string>) {
  return Object.fromEntries(
    Object.entries<string>(map).map(([name, text]) => [name, text.toUpperCase()]),
  ) as Record<Name, string>;
}

export const colors = toUpperCaseValues({
  blue: primary.regular,
  iconPrimary: primary.regular,
  buttonPrimaryBackground: primary.regular,
  primaryNumber: primary.regular,
  activeTab: primary.dark,
  white,
  mainBackground: white,
  cardPrimaryBackground: white,
  black,
  mainForeground: black,
  grey2,
  modalBackground: grey2,
  avatarBackground: grey2,
  grey5,
  cardBorderColor: grey5,
  grey10,
  informationTileBackground: grey10,
  groupsBackground: grey10,
  grey20,
  listDivider: grey20,
  inactiveTab: grey40,
  disabled: grey40,
  grey50,
  // Darker than `grey50`, so that the white numbers on it are readable.
  carouselCount: '#737373',
  // Darker than `grey50`, so that text in this colour is readable.
  carouselFallback: '#737373',
  deviceOffline: grey50,
  grey70,
  grey80,
  positive: positive.regular,
  positiveTickColor: positive.regular,
  deviceOnline: positive.regular,
  toastSuccessBg: positive.regular,
  positiveDark: positive.dark,
  negative: negative.regular,
  toastDangerBg: negative.regular,
  negativeDark: negative.dark,
  attention: attention.regular,
  rewardsOrange: attention.regular,
  // A shade darker than the brand's colour, so that white text on it is readable.
  toastWarningBg: attention.dark,
  attentionDark: attention.dark,
  orvoWhiteFlat: surfaces.orvoWhiteFlat,
  vipSilver: loyalty.one[0],
  vipGold: loyalty.two[0],
  vipPlatinum: loyalty.three[0],
  vipDiamond: loyalty.four[0],
  criticalRed: regional.ember.accessible[0],
  focusedInputHighlight: '#0097F5',
  // A shade darker than the brand's colour, so that links are readable on `grey5` too.
  action: '#0071C2',
  greenBackground: '#E1F2E4',
  orangeBackground: '#FFF5E5',
  pulseOrange: '#F64B2A',
  environmentalDark: '#17992C',
  translucent20EnvironmentalDark: '#17992C33',
  passwordWeak: '#C40000',
  // Darker than the brand's orange and green, so that text in these colours is readable.
  passwordMedium: '#B85C00',
  passwordStrong: '#0F8524',
  translucentDark: '#00000066',
  translucentWhite: '#FFFFFFC0',
  urgentRed: '#FFF2F2',
  deviceDowntime: '#091153',
  success: '#1AAB31',
  prioritised: '#8E2AE6',
});

export type ColorName = keyof typeof colors;
