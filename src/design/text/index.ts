export { CSMaskWrapper } from './CSMaskWrapper';
export { GradientText } from './GradientText';
export { Text, type TextProps } from './Text';
export { useScaledText } from './useScaledText';
