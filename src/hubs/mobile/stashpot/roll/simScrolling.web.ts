import type { ViewStyle } from 'react-native';

/** Browsers say that a list scrolls, but not who scrolls it: they do so themselves for the focus. */
export const simScrolling = (_itemWidth: number, setByHand: (isByHand: boolean) => void) => ({
  style: { scrollSnapType: 'x mandatory', flexGrow: 0 } as ViewStyle,
  onTouchMove: () => setByHand(true),
  onWheel: ({ deltaX, shiftKey }: WheelEvent) => (deltaX !== 0 || shiftKey) && setByHand(true),
  onPointerMove: ({ buttons }: PointerEvent) => buttons > 0 && setByHand(true),
  onFocus: () => setByHand(false),
});

export const snapsToMiddle = { scrollSnapAlign: 'center' } as ViewStyle;
