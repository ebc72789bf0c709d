import type { RefObject } from 'react';
import { type HostInstance, InteractionManager } from 'react-native';

/** In a browser, screen readers follow the keyboard's focus. */
export function setAccessibilityFocus(
  view?: RefObject<HostInstance | null> | null,
  onDone?: () => void,
) {
  InteractionManager.runAfterInteractions(() => {
    view?.current?.focus();
    onDone?.();
  });
}
