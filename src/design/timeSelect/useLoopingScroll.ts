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

/** Some phones tell the end of one scroll several times. */
const MIN_REPORT_GAP_MS = 100;

type Options = {
  /** The whole numbers from 0 upwards: a value is its own position. */
  initialValues: readonly number[];
  value: number;
  /** Called with the value on which the wheel comes to rest. */
  onChange(value: number): void;
  /** Called with the value on the centre line, also while the wheel still turns. */
  onTurn?(value: number): void;
};

/** Keeps a scroll view turned to the value, and reports where it comes to rest. */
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
    // A scroll view cannot be moved before it has been laid out.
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
      // Nobody has heard of this value, so it must not stay on show.
      jumpTo(target);
    }
  }

  function infiniteLooping(offset: number) {
    const position = getPosition(offset);
    const shown = values[position];
    if (isDefined(shown)) onTurn?.(shown);
    if (isInOuterQuarter(count, position)) jumpTo(nearCentre(position));
    else scrollPositionY.set(offset);
    // What a screen reader scrolls has no momentum that could end.
    if (hasScreenReader.current && offset % ITEM_HEIGHT === 0) scrollEnd(offset);
  }

  /** To the next value or the one before, round and round. */
  function turnBy(steps: number) {
    scrollPositionY.set(target + steps * ITEM_HEIGHT);
    onChange((value + steps + count) % count);
  }

  return { values, scrollRef, scrollPositionY, scrollEnd, infiniteLooping, turnBy };
}

export type LoopingScroll = ReturnType<typeof useLoopingScroll>;
