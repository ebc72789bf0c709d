import { useIsFocused } from '@react-navigation/native';
import { isUnhandledEscape } from 'design/focus/isUnhandledEscape';
import { useEffect, useEffectEvent } from 'react';

/** Handles Escape while the screen is focused. Without an action, the key does nothing. */
export function useSystemBack(action?: () => void) {
  const isOnTop = useIsFocused();

  const handle = useEffectEvent((press: KeyboardEvent) => {
    if (!isUnhandledEscape(press)) return;
    press.preventDefault();
    action?.();
  });

  useEffect(() => {
    if (!isOnTop) return;
    const listener = (press: KeyboardEvent) => handle(press);
    // Listen on the document, so that menus and sheets handle the key first. The app's own back
    // handling comes last, because it listens on the window.
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, [isOnTop]);
}
