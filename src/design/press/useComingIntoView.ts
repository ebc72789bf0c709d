import { getScreenHeight } from 'design/theme';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useWaitingBlocks } from './AnimatedScrollView';

/**
 * Whether the view that is given `block` has come within `distance` of the window. Once is final,
 * and outside an `AnimatedScrollView` everything counts as in view.
 */
export function useComingIntoView(distance: number) {
  const ref = useRef<View>(null);
  const waitingBlocks = useWaitingBlocks();
  const [isInView, setIsInView] = useState(!waitingBlocks);

  const look = () =>
    ref.current?.measureInWindow((_left, top) => {
      if (top - distance < getScreenHeight()) setIsInView(true);
    });

  useEffect(() => {
    if (isInView || !waitingBlocks) return;
    waitingBlocks.add(look);
    return () => {
      waitingBlocks.delete(look);
    };
  });

  return { isInView, block: { ref, onLayout: look } };
}
