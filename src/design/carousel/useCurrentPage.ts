import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ChangeMethod = 'swipe' | 'tap';

type Pages = {
  count: number;
  width: number;
  onChange?: (index: number, method: ChangeMethod) => void;
};

/** Which page a list shows. It follows the scroll position, since browsers report no drag. */
export function useCurrentPage<Item>({ count, width, onChange }: Pages) {
  const ref = useRef<FlatList<Item>>(null);
  const [index, setIndex] = useState(0);
  const method = useRef<ChangeMethod>('tap');
  /** While a button's scroll is under way, the pages that pass by do not count. */
  const glide = useRef<{ to: number; remaining: number }>(undefined);

  const report = useEffectEvent((current: number) => onChange?.(current, method.current));
  useEffect(() => void report(index), [index]);

  const stayOnPage = useEffectEvent((pageWidth: number) => {
    glide.current = undefined;
    if (index > 0) ref.current?.scrollToOffset({ offset: index * pageWidth, animated: false });
  });
  useLayoutEffect(() => stayOnPage(width), [width]);

  function turnTo(page: number) {
    glide.current = { to: page * width, remaining: Infinity };
    ref.current?.scrollToIndex({ index: page, animated: true });
    method.current = 'tap';
    setIndex(page);
  }

  function onScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (glide.current) {
      const remaining = Math.abs(glide.current.to - contentOffset.x);
      // Once the list moves away again, the customer has taken over.
      if (remaining >= 1 && remaining <= glide.current.remaining) {
        glide.current.remaining = remaining;
        return;
      }
      glide.current = undefined;
    }

    const page = Math.abs(Math.round(contentOffset.x / width));
    if (page === index) return;
    method.current = 'swipe';
    setIndex(page);
  }

  function onScrollBeginDrag() {
    glide.current = undefined;
  }

  return {
    index,
    list: { ref, onScroll, onScrollBeginDrag },
    handlePrev() {
      // Pages may have gone since this one was reached.
      if (index > 0) turnTo(Math.min(index, count) - 1);
    },
    handleNext() {
      if (index < count - 1) turnTo(index + 1);
    },
  };
}
