import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, type ScrollViewProps, type ViewProps } from 'react-native';
import type { LoopingScroll } from './useLoopingScroll';
import { ITEM_HEIGHT } from './wheelGeometry';

export type Wheel = LoopingScroll & {
  value: number;
  unit: string;
  /** The current value with its unit, such as "45 minutes". */
  label: string;
};

const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** Returns the props with which touch and screen readers turn a wheel. */
export function useWheelControls({ values, label, scrollEnd, turnBy }: Wheel): {
  frame: ViewProps;
  scroller: ScrollViewProps;
} {
  const announced = useRef(label);
  useEffect(() => {
    if (label !== announced.current) AccessibilityInfo.announceForAccessibility(label);
    announced.current = label;
  }, [label]);

  return {
    frame: {
      accessible: true,
      accessibilityRole: 'adjustable',
      accessibilityLabel: label,
      accessibilityActions: actions,
      onAccessibilityAction({ nativeEvent: { actionName } }) {
        if (actionName === 'increment') turnBy(1);
        if (actionName === 'decrement') turnBy(-1);
      },
    },
    scroller: {
      ...(Platform.OS === 'ios'
        ? { snapToInterval: ITEM_HEIGHT }
        : { snapToOffsets: values.map((_, position) => position * ITEM_HEIGHT) }),
      disableIntervalMomentum: true,
      decelerationRate: 0.99,
      onMomentumScrollEnd: ({ nativeEvent }) => scrollEnd(nativeEvent.contentOffset.y),
    },
  };
}

/** Empty on phones, where the scroll view's own props handle snapping. */
export const snapPoint = {};
