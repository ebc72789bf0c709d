import type { RefObject } from 'react';
import { type HostInstance, InteractionManager } from 'react-native';

// Without a deadline it waits for the browser to call itself idle, which a still page may never do.
InteractionManager.setDeadline(100);

/** In a browser, screen readers follow the keyboard's focus. */
export function setAccessibilityFocus(
  view?: RefObject<HostInstance | null> | null,
  onDone?: () => void,
) {
  const previous = document.activeElement;
  InteractionManager.runAfterInteractions(() => {
    const element: unknown = view?.current;
    // Someone who has reached a control in the meantime would lose their next key press.
    if (element instanceof HTMLElement && !hasReachedControl(previous)) {
      // Texts take the focus only when they have an index.
      if (element.tabIndex < 0) element.tabIndex = -1;
      element.focus();
    }
    onDone?.();
  });
}

function hasReachedControl(previous: Element | null) {
  const { activeElement } = document;
  return (
    activeElement !== previous &&
    activeElement instanceof HTMLElement &&
    activeElement.tabIndex >= 0
  );
}
