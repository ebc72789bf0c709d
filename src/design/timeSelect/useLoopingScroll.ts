import { isScreenReaderOn } from 'design/focus/isScreenReaderOn';
import { isDefined } from 'helpers/values';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import {
  duplicateArray,
  getCenterPoint,
  getPointNearCenter,
  getPosition,
  ITEM_HEIGHT,
  isInOuterQuarter,
} from './wheelGeometry';

/** Minimum time between two reports. Some phones report the end of one scroll several times. */
const MIN_REPORT_GAP_MS = 100;

type Options = {
  /** Whole numbers, starting at 0, so that each value equals its index. */
  initialValues: readonly number[];
  value: number;
  /** Called with the value at which the wheel stops. */
  onChange(value: number): void;
  /** Called with the value on the centre line, even while the wheel is still turning. */
  onTurn?(value: number): void;
};

/** Scrolls a wheel to the current value, and reports the value at which the wheel stops. */
export function useLoopingScroll({ initialValues, value, onChange, onTurn }: Options) {
  const [values] = useState(() => duplicateArray(initialValues));
  const scrollRef = useRef<ScrollView>(null);
  const scrollPositionY = useSharedValue(0);
  const reportedAt = useRef(0);
  const hasScreenReader = useRef(false);

  const count = values.length / 2;
  const nearCentre = (position: number) =>
    getPointNearCenter(count, position, getCenterPoint(count));
  const target = nearCentre(value);

  useEffect(() => {
    isScreenReaderOn().then((isOn) => {
      hasScreenReader.current = isOn;
    });
  }, []);

  useEffect(() => {
    // A scroll view cannot scroll before its first layout.
    const timer = setTimeout(() => scrollRef.current?.scrollTo({ y: target, animated: false }));
    return () => clearTimeout(timer);
  }, [target]);

  function jumpTo(y: number) {
    scrollRef.current?.scrollTo({ y, animated: false });
    scrollPositionY.set(y);
  }

  function scrollEnd(offset: number) {
    const shown = values[getPosition(offset)];
    const now = Date.now();
    if (isDefined(shown) && now - reportedAt.current > MIN_REPORT_GAP_MS) {
      reportedAt.current = now;
      onChange(shown);
    } else if (shown !== value) {
      // The number on the wheel was not reported, so scroll back to the current value.
      jumpTo(target);
    }
  }

  function infiniteLooping(offset: number) {
    const position = getPosition(offset);
    const shown = values[position];
    if (isDefined(shown)) onTurn?.(shown);
    if (isInOuterQuarter(count, position)) jumpTo(nearCentre(position));
    else scrollPositionY.set(offset);
    // Scrolling with a screen reader has no momentum, so no event reports its end.
    if (hasScreenReader.current && offset % ITEM_HEIGHT === 0) scrollEnd(offset);
  }

  /** Selects the next or previous value. Wraps around at both ends. */
  function turnBy(steps: number) {
    scrollPositionY.set(target + steps * ITEM_HEIGHT);
    onChange((value + steps + count) % count);
  }

  return { values, scrollRef, scrollPositionY, scrollEnd, infiniteLooping, turnBy };
}

export type LoopingScroll = ReturnType<typeof useLoopingScroll>;
