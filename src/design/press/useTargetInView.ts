import { getScreenHeight } from 'design/theme';
import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** Work that waits until the customer has scrolled to the block that needs it. */
export type LazyFunctionProps = {
  targetComponent: RefObject<Pick<View, 'measureInWindow'> | null>;
  /** Called each time the block comes into view. */
  onTargetComponentVisible: () => void;
};

/** Gives the function by which a scroll view says that it has moved, or that its content has. */
export function useTargetInView(lazy?: LazyFunctionProps) {
  const wasInView = useRef(false);

  // Measured each time: browsers tell a block of its new size, but not of its new place.
  return () =>
    lazy?.targetComponent.current?.measureInWindow((_left, top, _width, height) => {
      const isInView = top + height > 0 && top < getScreenHeight();
      if (isInView && !wasInView.current) lazy.onTargetComponentVisible();
      wasInView.current = isInView;
    });
}
