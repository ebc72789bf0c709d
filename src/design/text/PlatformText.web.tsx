import { pressInBrowser } from 'design/press/pressInBrowser';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { useScaledText } from './useScaledText';

/** Does for a browser what phones do by themselves: text in the user's size, links that answer keys. */
export const PlatformText = ({ style, ...props }: ComponentProps<typeof Text>) => (
  <Text
    {...props}
    {...(props.onPress && pressInBrowser(props.accessibilityRole))}
    style={useScaledText(style, props)}
  />
);
