import { getScreenHeight } from 'design/theme';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useWaitingBlocks } from './AnimatedScrollView';

/**
 * Returns whether a view is inside the window, and updates it while the customer scrolls. Pass `ref`
 * to that view. Outside an `AnimatedScrollView` it is always true.
 */
export function useIsInWindow() {
  const ref = useRef<View>(null);
  const blocks = useWaitingBlocks();
  const [isInWindow, setIsInWindow] = useState(true);

  useEffect(() => {
    const check = () =>
      ref.current?.measureInWindow((_left, top, _width, height) => {
        // A view of a hidden tab has no height. Its scroll position stays the same.
        if (height > 0) setIsInWindow(top < getScreenHeight() && top + height > 0);
      });
    blocks?.add(check);
    return () => void blocks?.delete(check);
  }, [blocks]);

  return { isInWindow, ref };
}
