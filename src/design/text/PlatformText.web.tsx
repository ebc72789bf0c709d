import { pressByKey } from 'design/press/pressByKey';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { useScaledText } from './useScaledText';

/** Does for a browser what phones do by themselves: text in the user's size, links that answer keys. */
export const PlatformText = ({ style, ...props }: ComponentProps<typeof Text>) => (
  <Text
    {...props}
    {...(props.onPress && pressByKey(props.accessibilityRole))}
    style={useScaledText(style, props)}
  />
);
