import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect } from 'react';
import type { HostInstance } from 'react-native';

type View = RefObject<HostInstance | null>;

/**
 * Moves the keyboard focus to a cover, because a covered field cannot keep it. When the cover
 * disappears, moves the focus to the button, unless the customer has moved it in the meantime.
 */
export function useCoverFocus(cover: View, button?: View) {
  useFocusEffect(useCallback(() => cover.current?.focus(), [cover]));
  useEffect(
    () => () => {
      function returnFocus() {
        const element: unknown = button?.current;
        if (document.activeElement !== document.body || !(element instanceof HTMLElement)) return;
        element.focus({ preventScroll: true });
      }
      returnFocus();
      // The alert about a failed change has the focus until it closes.
      const alert = document.querySelector('dialog[open]');
      alert?.addEventListener('close', returnFocus, { once: true });
    },
    [button],
  );
}
