import type { ViewStyle } from 'react-native';
import { colors } from './colors';
import { designTokens } from './designTokens';
import { fontFamilyNames, fontWeightValues } from './fonts';
import { spacingScale } from './spacingScale';
import { textStyles } from './textStyles';
import { getScreenHeight } from './windowSize';

const regularRadius = designTokens.radii[1];

const buttons = {
  primary: { background: colors.blue, foreground: colors.white },
  secondary: { background: colors.white, foreground: colors.blue },
  disabled: { background: colors.grey20, foreground: colors.white },
  danger: { background: colors.negativeDark, foreground: colors.negativeDark },
  basic: { selected: { border: colors.blue }, unselected: { border: colors.grey20 } },
};

const form = {
  outlinedTextInput: {
    outlineWidth: 1,
    outlineGap: 2,
    outlineRadius: 5,
    focusedOutlineTopOffset: 5,
    focusedOutlineRadius: 7,
  },
  radioList: {
    indicator: {
      width: 30,
      innerWidth: 20,
      borderWidth: 2,
      selectedColor: colors.blue,
      unselectedColor: colors.grey20,
    },
    mediaIndicator: { width: 24, innerWidth: 12 },
  },
  toggle: {
    active: colors.blue,
    inactive: colors.grey70,
    switch: colors.white,
    size: {
      toggleSwitch: { width: 20, positionOffset: 20 },
      toggleContainer: { height: 28, width: 48, borderRadius: 26, justifyContent: 'center' },
    },
  },
} as const;

const borders = {
  navTile: { borderBottomWidth: 1, borderColor: colors.grey20 },
  gradientCardBorder: { borderWidth: 4, borderBottomWidth: 0, borderColor: colors.grey5 },
  borderRadius: {
    chip: 2,
    regular: regularRadius,
    pill: 10,
    avatar: 32,
    mediumCircle: 20,
    largeCircle: 25,
  },
  secondaryButton: { borderRadius: regularRadius, borderWidth: 1, borderColor: colors.blue },
  buttonBorder: { borderRadius: regularRadius, borderWidth: 0 },
  radioImageButton: { borderRadius: regularRadius, borderWidth: 2 },
  radioImagePlaceholder: { borderRadius: regularRadius, borderWidth: 1, borderColor: '#E6E6E6' },
  default: { borderRadius: regularRadius, borderWidth: 1 },
};

const shadows = {
  tabBar: {
    shadowColor: colors.black,
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: -1 },
    shadowRadius: 4,
  },
  logo: {
    shadowColor: colors.black,
    shadowOpacity: 0.25,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 5,
    backgroundColor: '#E6E6E6',
  },
  packageItemLogo: {
    shadowColor: colors.black,
    shadowOpacity: 0.25,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
    backgroundColor: colors.white,
    elevation: 4,
  },
  tile: {
    shadowColor: colors.black,
    shadowOpacity: 0.25,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
    backgroundColor: colors.white,
    elevation: 10,
  },
  vendraBasketShadow: {
    shadowColor: '#052309',
    shadowOpacity: 0.6,
    shadowOffset: { width: 0, height: 8 },
    shadowRadius: 6,
    elevation: 6,
  },
  circularProgressShadow: { shadowColor: '#C4C4C426', ellipseShadowMargin: -6 },
};

const touchableArea = {
  minHeight: 48,
  minWidth: 48,
  alignItems: 'center',
  justifyContent: 'center',
} satisfies ViewStyle;

/** The app's design values. Components use these names instead of literal values. */
export const theme = {
  accessibility: { touchableArea },
  avatarSize: {
    medium: { width: 48, height: 48 },
    mediumLarge: { width: 60, height: 60 },
    large: { width: 72, height: 72 },
    extraLarge: { width: 96, height: 96 },
  },
  borders,
  buttons,
  colors,
  constants: {
    screenFraction: {
      FULL_AVAILABLE_SIZE: '100%',
      HALF_OF_AVAILABLE_SIZE: '50%',
      THIRD_OF_AVAILABLE_SIZE: '33.3%',
    },
  },
  fontFamilies: fontFamilyNames,
  fontWeights: fontWeightValues,
  form,
  header: { height: 60, logo: { height: 24, width: 39, aspectRatio: 1.632841328413284 } },
  layout: { screenHeight75Percent: getScreenHeight() * 0.75 },
  notification: { accentColor: colors.blue, activeDot: colors.activeTab },
  screens: {
    insetBottom: spacingScale.xl,
    marginHorizontal: spacingScale.l,
    marginTop: spacingScale.m,
  },
  shadow: {
    shadowOpacity: 0.25,
    shadowColor: colors.black,
    shadowOffsetIcon: { width: 0, height: 1 },
  },
  shadows,
  spacing: spacingScale,
  tabBar: { height: { tabBar: 70, smallDeviceTabBar: 84 } },
  textVariants: textStyles,
  typography: {
    caption: { ...textStyles.caption },
    /** The font scales above which a component enlarges, limits or hides some of its parts. */
    threshold: { regularFontScale: 1, mediumFontScale: 1.2, largeFontScale: 1.5, maxFontScale: 2 },
  },
  underscore: { height: 4 },
} as const;

export type Theme = typeof theme;
