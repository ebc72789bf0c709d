import type { RefObject } from 'react';
import { type HostInstance, InteractionManager } from 'react-native';

// Without a deadline it waits for the browser to call itself idle, which a still page may never do.
InteractionManager.setDeadline(100);

/** In a browser, screen readers follow the keyboard's focus. */
export function setAccessibilityFocus(
  view?: RefObject<HostInstance | null> | null,
  onDone?: () => void,
) {
  InteractionManager.runAfterInteractions(() => {
    const element: unknown = view?.current;
    if (element instanceof HTMLElement) {
      // Texts take the focus only when they have an index.
      if (element.tabIndex < 0) element.tabIndex = -1;
      element.focus();
    }
    onDone?.();
  });
}
