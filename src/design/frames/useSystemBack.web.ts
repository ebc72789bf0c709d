import { useIsFocused } from '@react-navigation/native';
import { isUnansweredEscape } from 'design/focus/isUnansweredEscape';
import { useEffect, useEffectEvent } from 'react';

/** Takes over Escape while the screen is on top. Without an action the key does nothing. */
export function useSystemBack(action?: () => void) {
  const isOnTop = useIsFocused();

  const answer = useEffectEvent((press: KeyboardEvent) => {
    if (!isUnansweredEscape(press)) return;
    press.preventDefault();
    action?.();
  });

  useEffect(() => {
    if (!isOnTop) return;
    const listener = (press: KeyboardEvent) => answer(press);
    // After menus and sheets, and before the app's own stack, which listens at the window.
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, [isOnTop]);
}
