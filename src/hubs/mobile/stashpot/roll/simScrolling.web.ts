import type { ViewStyle } from 'react-native';

/**
 * Detects the customer's scrolling from touch, wheel and pointer events. Scroll events are not
 * enough, because browsers also scroll by themselves to show the focused element.
 */
export const simScrolling = (
  _itemWidth: number,
  setUserScrolling: (isUserScrolling: boolean) => void,
) => ({
  style: { scrollSnapType: 'x mandatory', flexGrow: 0 } as ViewStyle,
  onTouchMove: () => setUserScrolling(true),
  onWheel: ({ deltaX, shiftKey }: WheelEvent) =>
    (deltaX !== 0 || shiftKey) && setUserScrolling(true),
  onPointerMove: ({ buttons }: PointerEvent) => buttons > 0 && setUserScrolling(true),
  onFocus: () => setUserScrolling(false),
});

export const snapsToMiddle = { scrollSnapAlign: 'center' } as ViewStyle;
