import { pressInBrowser } from 'design/press/pressInBrowser';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { useScaledText } from './useScaledText';

/** Adds what phones do by default: text in the user's size, and links that respond to keys. */
export const PlatformText = ({ style, ...props }: ComponentProps<typeof Text>) => (
  <Text
    {...props}
    {...(props.onPress && pressInBrowser(props.accessibilityRole))}
    style={useScaledText(style, props)}
  />
);
