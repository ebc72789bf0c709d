import { useWindowSize } from 'design/theme';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * Ignores the height 0 of an article that another screen covers. Otherwise, the actions would change
 * their place and remount, and the focus could not return to the one that opened the other screen.
 */
const storeHeight =
  (store: (height: number) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.height > 0 && store(layout.height);

/** The share of the window that the pages and their dots need beside fixed actions. */
const LEAST_SHARE = 0.65;

/**
 * Returns whether the actions have a fixed place below the pages. On a small phone or with large
 * text, they would leave too little room for the pages.
 */
export function useActionsPlace() {
  const { height } = useWindowSize();
  const [room, setRoom] = useState(height);
  const [actionsHeight, setActionsHeight] = useState(0);

  return {
    areActionsFixed: room - actionsHeight >= height * LEAST_SHARE,
    /** For the view that contains the pages and the actions. */
    onRoomLayout: storeHeight(setRoom),
    onActionsLayout: storeHeight(setActionsHeight),
  };
}
