import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ChangeMethod = 'swipe' | 'tap';

type Pages = {
  count: number;
  width: number;
  onChange?: (index: number, method: ChangeMethod) => void;
};

/** Tracks which page a list shows, by scroll position, because browsers do not report drags. */
export function useCurrentPage<Item>({ count, width, onChange }: Pages) {
  const ref = useRef<FlatList<Item>>(null);
  const [index, setIndex] = useState(0);
  const method = useRef<ChangeMethod>('tap');
  /** Set while a button scrolls the list, so that the pages on the way are not reported. */
  const buttonScroll = useRef<{ to: number; remaining: number }>(undefined);

  const report = useEffectEvent((current: number) => onChange?.(current, method.current));
  useEffect(() => void report(index), [index]);

  const stayOnPage = useEffectEvent((pageWidth: number) => {
    buttonScroll.current = undefined;
    if (index > 0) ref.current?.scrollToOffset({ offset: index * pageWidth, animated: false });
  });
  useLayoutEffect(() => stayOnPage(width), [width]);

  function turnTo(page: number) {
    buttonScroll.current = { to: page * width, remaining: Infinity };
    ref.current?.scrollToIndex({ index: page, animated: true });
    method.current = 'tap';
    setIndex(page);
  }

  function onScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (buttonScroll.current) {
      const remaining = Math.abs(buttonScroll.current.to - contentOffset.x);
      // Ignore positions on the way to the target page. If the list moves away from the target, the
      // customer has started to swipe.
      if (remaining >= 1 && remaining <= buttonScroll.current.remaining) {
        buttonScroll.current.remaining = remaining;
        return;
      }
      buttonScroll.current = undefined;
    }

    const page = Math.abs(Math.round(contentOffset.x / width));
    if (page === index) return;
    method.current = 'swipe';
    setIndex(page);
  }

  function onScrollBeginDrag() {
    buttonScroll.current = undefined;
  }

  return {
    index,
    list: { ref, onScroll, onScrollBeginDrag },
    handlePrev() {
      // If pages were removed, `index` can be beyond the last one.
      if (index > 0) turnTo(Math.min(index, count) - 1);
    },
    handleNext() {
      if (index < count - 1) turnTo(index + 1);
    },
  };
}
