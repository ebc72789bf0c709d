import { type RefObject, useEffect, useRef } from 'react';
import type { LayoutRectangle } from 'react-native';

/** Work that waits until the customer has scrolled to the block that needs it. */
export type LazyFunctionProps = {
  /** Where the block lies in the scrolled content, as its `onLayout` tells. All 0 until then. */
  targetComponentPosition: RefObject<LayoutRectangle>;
  /** Called each time the block comes into view. */
  onTargetComponentVisible: () => void;
};

type Viewport = { top: number; height: number };

/** Gives the function by which a scroll view says that it has moved, or that its content has. */
export function useTargetInView(lazy?: LazyFunctionProps) {
  const viewport = useRef<Viewport>({ top: 0, height: 0 });
  const wasInView = useRef(false);
  const nextLook = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(nextLook.current), []);

  return (change?: Partial<Viewport>) => {
    Object.assign(viewport.current, change);
    if (!lazy) return;

    // The block may be told its place just after the scroll view was.
    clearTimeout(nextLook.current);
    nextLook.current = setTimeout(() => {
      const isInView = overlaps(lazy.targetComponentPosition.current, viewport.current);
      if (isInView && !wasInView.current) lazy.onTargetComponentVisible();
      wasInView.current = isInView;
    });
  };
}

const overlaps = ({ y, height }: LayoutRectangle, view: Viewport) =>
  y + height > view.top && y < view.top + view.height;
