import type { ComponentProps } from 'react';
import { Pressable as AnyPressable } from 'react-native';
import { useDoublePressGuard } from './useDoublePressGuard';

/** Ignores the second press of a double press that was meant for the previous button. */
export function Pressable({ onPress, ...props }: ComponentProps<typeof AnyPressable>) {
  const isForPreviousButton = useDoublePressGuard();
  return (
    <AnyPressable
      {...props}
      onPress={onPress && ((event) => isForPreviousButton(event) || onPress(event))}
    />
  );
}
