import type { RefObject } from 'react';
import { AccessibilityInfo, type HostInstance, InteractionManager } from 'react-native';

/** Moves the screen reader to a view, once all movements and transitions have ended. */
export function setAccessibilityFocus(
  view?: RefObject<HostInstance | null> | null,
  onDone?: () => void,
) {
  InteractionManager.runAfterInteractions(() => {
    if (view?.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
    onDone?.();
  });
}
