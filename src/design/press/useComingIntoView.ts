import { getScreenHeight } from 'design/theme';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useWaitingBlocks } from './AnimatedScrollView';

/**
 * Returns whether a view has come within `distance` of the window. Pass `block` to that view as
 * props. Once true, the result stays true. Outside an `AnimatedScrollView` it is always true.
 */
export function useComingIntoView(distance: number) {
  const ref = useRef<View>(null);
  const waitingBlocks = useWaitingBlocks();
  const [isInView, setIsInView] = useState(!waitingBlocks);

  const check = () =>
    ref.current?.measureInWindow((_left, top) => {
      if (top - distance < getScreenHeight()) setIsInView(true);
    });

  useEffect(() => {
    if (isInView || !waitingBlocks) return;
    waitingBlocks.add(check);
    return () => {
      waitingBlocks.delete(check);
    };
  });

  return { isInView, block: { ref, onLayout: check } };
}
