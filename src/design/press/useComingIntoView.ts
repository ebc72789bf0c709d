import { getScreenHeight } from 'design/theme';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useMoveListeners } from './AnimatedScrollView';

/**
 * Returns whether a view has come within `distance` of the window. Pass `block` to that view as
 * props. Once true, the result stays true. Outside an `AnimatedScrollView` it is always true.
 */
export function useComingIntoView(distance: number) {
  const ref = useRef<View>(null);
  const listeners = useMoveListeners();
  const [isInView, setIsInView] = useState(!listeners);

  const check = () =>
    ref.current?.measureInWindow((_left, top) => {
      if (top - distance < getScreenHeight()) setIsInView(true);
    });

  useEffect(() => {
    if (isInView || !listeners) return;
    listeners.add(check);
    return () => void listeners.delete(check);
  });

  return { isInView, block: { ref, onLayout: check } };
}
