export { labelOnPhones, VisuallyHidden } from './accessibleName';
export { CSMaskWrapper } from './CSMaskWrapper';
export { codeText } from './codeText';
export { GradientText } from './GradientText';
export { PlatformText } from './PlatformText';
export { Text, type TextProps } from './Text';
export { useScaledText } from './useScaledText';
