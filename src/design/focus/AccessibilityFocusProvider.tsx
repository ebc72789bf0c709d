import { noop } from 'helpers/values';
import { createContext, type PropsWithChildren, type RefObject, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { setAccessibilityFocus } from './setAccessibilityFocus';

/**
 * Milliseconds to wait before the screen reader moves, because it cannot leave a modal that is
 * still closing.
 */
export const ACCESSIBILITY_FOCUS_DELAY_TIME = 250;

type AccessibilityFocus = {
  /** Stores the button that is about to open a modal. */
  setModalTriggerButtonRef(button: RefObject<HostInstance | null>): void;
  /** Moves the screen reader back to the stored button. */
  setFocusOnModalTriggerButton(): void;
};

export const AccessibilityFocusContext = createContext<AccessibilityFocus>({
  setModalTriggerButtonRef: noop,
  setFocusOnModalTriggerButton: noop,
});

export function AccessibilityFocusProvider({ children }: PropsWithChildren) {
  const trigger = useRef<HostInstance>(null);
  const [focus] = useState<AccessibilityFocus>(() => ({
    setModalTriggerButtonRef({ current }) {
      trigger.current = current;
    },
    setFocusOnModalTriggerButton() {
      setTimeout(() => {
        const view = trigger.current;
        if (!view) return;
        const forget = () => {
          // Another modal may have stored its own button in the meantime.
          if (trigger.current === view) trigger.current = null;
        };
        setAccessibilityFocus(trigger, () => setTimeout(forget, 200));
      }, ACCESSIBILITY_FOCUS_DELAY_TIME);
    },
  }));
  return <AccessibilityFocusContext value={focus}>{children}</AccessibilityFocusContext>;
}
