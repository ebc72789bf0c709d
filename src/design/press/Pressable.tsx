import type { ComponentProps } from 'react';
import { Pressable as AnyPressable } from 'react-native';
import { useDoublePressGuard } from './useDoublePressGuard';

/**
 * Props for an area that does the same as a button beside it. Keyboards and screen readers use the
 * button instead. In browsers, `dataSet` marks the area for `slowPresses`.
 */
export const touchArea = { accessible: false, tabIndex: -1, dataSet: { touchArea: '' } } as const;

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
