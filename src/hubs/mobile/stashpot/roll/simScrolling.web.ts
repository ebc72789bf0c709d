import type { ViewStyle } from 'react-native';

/**
 * Detects the customer's scrolling from touch, wheel and pointer events. Scroll events are not
 * enough, because browsers also scroll by themselves to show the focused element.
 */
export const simScrolling = (_itemWidth: number, setByHand: (isByHand: boolean) => void) => ({
  style: { scrollSnapType: 'x mandatory', flexGrow: 0 } as ViewStyle,
  onTouchMove: () => setByHand(true),
  onWheel: ({ deltaX, shiftKey }: WheelEvent) => (deltaX !== 0 || shiftKey) && setByHand(true),
  onPointerMove: ({ buttons }: PointerEvent) => buttons > 0 && setByHand(true),
  onFocus: () => setByHand(false),
});

export const snapsToMiddle = { scrollSnapAlign: 'center' } as ViewStyle;
