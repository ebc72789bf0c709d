export { CSMaskWrapper } from './CSMaskWrapper';
export { Text, type TextProps } from './Text';
export { useScaledText } from './useScaledText';
