export type { ColorName } from './colors';
export { FontScaleContext } from './FontScaleContext';
export { fontSizes } from './fonts';
export { GenerateSvgGradientStops } from './GenerateSvgGradientStops';
export {
  type GradientColors,
  type GradientName,
  gradients,
  isOrvoGradient,
  leftToRight,
  orvoUIGradients,
} from './gradients';
export { HIDDEN_LONG_PRESS_DURATION } from './hiddenLongPress';
export { palette, rgbaColors } from './palette';
export { type SpacingStep, spacingScale } from './spacingScale';
export { ThemeRoot } from './ThemeRoot';
export { TextStyleNames, type TextVariant, textStyles } from './textStyles';
export { type Theme, theme } from './theme';
export { useFontScale } from './useFontScale';
export { useIsFontScaled } from './useIsFontScaled';
export { useIsWindowShort } from './useIsWindowShort';
export { useTheme } from './useTheme';
export { themed, useThemedStyles } from './useThemedStyles';
export {
  type Frame,
  getDisplaySize,
  getScreenHeight,
  getScreenWidth,
  HeightTakenContext,
  measureInApp,
  overlapsWindow,
  responsiveHeight,
  responsiveWidth,
  useWindowSize,
} from './windowSize';
