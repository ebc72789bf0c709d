import { overlapsWindow } from 'design/theme';
import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** Delays a callback until the customer scrolls to the view that needs it. */
export type LazyFunctionProps = {
  targetComponent: RefObject<Pick<View, 'measureInWindow'> | null>;
  /** Called each time the view scrolls into view. */
  onTargetComponentVisible: () => void;
};

/** Returns a function that a scroll view calls after it has scrolled or its content has changed. */
export function useTargetInView(lazy?: LazyFunctionProps) {
  const wasInView = useRef(false);

  // Measure on each call, because browsers report a view's new size but not its new position.
  return () =>
    lazy?.targetComponent.current?.measureInWindow((_left, top, _width, height) => {
      const isInView = overlapsWindow(top, height);
      if (isInView && !wasInView.current) lazy.onTargetComponentVisible();
      wasInView.current = isInView;
    });
}
