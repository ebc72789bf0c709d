import type { RefObject } from 'react';
import { type HostInstance, InteractionManager } from 'react-native';

// Without a deadline, `runAfterInteractions` waits until the browser reports that it is idle, which
// may never happen on an unchanging page.
InteractionManager.setDeadline(100);

/** Moves the keyboard focus to a view. In browsers, screen readers follow the focus. */
export function setAccessibilityFocus(
  view?: RefObject<HostInstance | null> | null,
  onDone?: () => void,
) {
  const previous = document.activeElement;
  InteractionManager.runAfterInteractions(() => {
    const element: unknown = view?.current;
    // If the user has reached another control in the meantime, moving the focus would misdirect
    // their next key press.
    if (element instanceof HTMLElement && !hasReachedControl(previous)) {
      // Text elements can only take the focus if they have a `tabIndex`.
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
