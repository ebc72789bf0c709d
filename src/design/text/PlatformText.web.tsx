import type { ComponentProps, KeyboardEvent } from 'react';
import { Text } from 'react-native';
import { useScaledText } from './useScaledText';

/** Does for a browser what phones do by themselves: text in the user's size, links that answer keys. */
export function PlatformText({ style, ...props }: ComponentProps<typeof Text>) {
  const press = (event: KeyboardEvent<HTMLElement>) => {
    if (event.key === 'Enter') event.currentTarget.click();
  };
  const keys = props.onPress && { onKeyDown: press };
  return <Text {...props} {...keys} style={useScaledText(style, props)} />;
}
