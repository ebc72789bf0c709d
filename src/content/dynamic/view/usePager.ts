import { getScreenWidth } from 'design/theme';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

/**
 * Tracks which page of a horizontal scroll view is visible. If the width changes, the same page
 * stays visible.
 */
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
      // Ignore a width of 0, which a covered screen has in browsers.
      if (layout.width > 0) setWidth(layout.width);
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIndex(Math.round(nativeEvent.contentOffset.x / width)),
  };
}
