import type { RefObject } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Moves the screen reader to a view as soon as the app is idle. */
export function setAccessibilityFocus(
  view?: RefObject<HostInstance | null> | null,
  onDone?: () => void,
) {
  requestIdleCallback(() => {
    if (view?.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
    onDone?.();
  });
}
