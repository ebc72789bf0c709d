import { useIsFocused } from '@react-navigation/native';
import { overlapsWindow } from 'design/theme';
import { useIsActive } from 'platform/appState/useIsActive';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useMoveListeners } from './AnimatedScrollView';

/**
 * Returns whether a view is inside the window while its screen is in focus and the app is in use.
 * Updates it while the customer scrolls an `AnimatedScrollView`. Pass `ref` to that view.
 */
export function useIsSeen() {
  const ref = useRef<View>(null);
  const isFocused = useIsFocused();
  const isActive = useIsActive();
  const listeners = useMoveListeners();
  const [isInWindow, setIsInWindow] = useState(true);

  useEffect(() => {
    if (!listeners) return;
    const check = () =>
      ref.current?.measureInWindow((_left, top, _width, height) => {
        // A view of a hidden tab has no height. Its scroll position stays the same.
        if (height > 0) setIsInWindow(overlapsWindow(top, height));
      });
    check();
    listeners.add(check);
    return () => void listeners.delete(check);
  }, [listeners]);

  return { isSeen: isFocused && isActive && isInWindow, ref };
}
