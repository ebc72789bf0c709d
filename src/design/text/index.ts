export { labelOnPhones, VisuallyHidden } from './accessibleName';
export { CSMaskWrapper } from './CSMaskWrapper';
export { GradientText } from './GradientText';
export { PlatformText } from './PlatformText';
export { Text, type TextProps } from './Text';
export { useScaledText } from './useScaledText';
