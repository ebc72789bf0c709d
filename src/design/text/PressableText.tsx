import { useDoublePressGuard } from 'design/press/useDoublePressGuard';
import type { ComponentProps } from 'react';
import { PlatformText } from './PlatformText';

/** Ignores the second press of a double press that was meant for the previous button. */
export function PressableText({ onPress, ...props }: ComponentProps<typeof PlatformText>) {
  const isForPreviousButton = useDoublePressGuard();
  return (
    <PlatformText {...props} onPress={(event) => isForPreviousButton(event) || onPress?.(event)} />
  );
}
