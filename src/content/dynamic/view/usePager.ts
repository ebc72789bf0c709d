import { getScreenWidth } from 'design/theme';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

/** Knows which page a horizontal scroll view shows, and stays on it when the width changes. */
export function usePager() {
  const ref = useRef<ScrollView>(null);
  const [width, setWidth] = useState(getScreenWidth);
  const [index, setIndex] = useState(0);

  const stayOnPage = useEffectEvent((pageWidth: number) =>
    ref.current?.scrollTo({ x: index * pageWidth, animated: false }),
  );
  useLayoutEffect(() => stayOnPage(width), [width]);

  return {
    ref,
    width,
    index,
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // In a browser a covered screen has no width.
      if (layout.width > 0) setWidth(layout.width);
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIndex(Math.round(nativeEvent.contentOffset.x / width)),
  };
}
