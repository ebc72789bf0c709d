export { CSMaskWrapper } from './CSMaskWrapper';
export { GradientText } from './GradientText';
export { PlatformText } from './PlatformText';
export { AlsoSpoken, labelOnPhones } from './spokenName';
export { Text, type TextProps } from './Text';
export { useScaledText } from './useScaledText';
