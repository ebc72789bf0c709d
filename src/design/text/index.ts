export { CSMaskWrapper } from './CSMaskWrapper';
export { GradientText } from './GradientText';
export { LineEnd } from './LineEnd';
export { PlatformText } from './PlatformText';
export { Text, type TextProps } from './Text';
export { useScaledText } from './useScaledText';
