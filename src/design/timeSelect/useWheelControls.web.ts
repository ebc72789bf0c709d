import { type KeyboardEvent, useEffect, useEffectEvent, useRef } from 'react';
import { followMouse } from './followMouse';
import type { Wheel } from './useWheelControls';
import { getPosition, ITEM_HEIGHT } from './wheelGeometry';

/**
 * A wheel that has not moved for this many milliseconds has stopped. Not all browsers support the
 * `scrollend` event.
 */
const SETTLED_AFTER_MS = 120;

const stepsByKey: Partial<Record<string, (value: number, last: number) => number>> = {
  ArrowUp: () => 1,
  ArrowRight: () => 1,
  ArrowDown: () => -1,
  ArrowLeft: () => -1,
  Home: (value) => -value,
  End: (value, last) => last - value,
};

/** Returns the props that make a wheel a slider in browsers. Touch, mouse and keys can turn it. */
export function useWheelControls({
  values,
  value,
  unit,
  label,
  scrollRef,
  scrollEnd,
  turnBy,
}: Wheel) {
  const last = Math.max(...values);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const report = useEffectEvent(scrollEnd);

  useEffect(() => {
    const wheel: HTMLElement | undefined = scrollRef.current?.getScrollableNode();
    if (!wheel) return;
    const listening = new AbortController();
    const { signal } = listening;

    let isTurnedByMouseWheel = false;

    const reportAtRest = () => {
      const offset = wheel.scrollTop;
      const nearestItem = getPosition(offset) * ITEM_HEIGHT;
      if (Math.abs(offset - nearestItem) < 1) report(offset);
      // Browsers do not snap if the wheel has wrapped around while a mouse wheel was turning it.
      else if (isTurnedByMouseWheel) wheel.scrollTop = nearestItem;
    };
    const awaitRest = () => {
      clearTimeout(settling.current);
      settling.current = setTimeout(reportAtRest, SETTLED_AFTER_MS);
    };
    wheel.addEventListener('scroll', awaitRest, { signal });
    wheel.addEventListener('pointerdown', () => (isTurnedByMouseWheel = false), { signal });
    wheel.addEventListener('wheel', () => (isTurnedByMouseWheel = true), { signal, passive: true });
    followMouse(wheel, signal);

    return () => {
      listening.abort();
      clearTimeout(settling.current);
    };
  }, [scrollRef]);

  return {
    frame: {
      role: 'slider',
      tabIndex: 0,
      'aria-label': unit,
      'aria-orientation': 'vertical',
      'aria-valuemin': 0,
      'aria-valuemax': last,
      'aria-valuenow': value,
      'aria-valuetext': label,
      onKeyDown(press: KeyboardEvent) {
        const steps = stepsByKey[press.key];
        if (!steps) return;
        press.preventDefault();
        // Cancel the pending report, which would contain the value from before this key press.
        clearTimeout(settling.current);
        turnBy(steps(value, last));
      },
    },
    scroller: {
      tabIndex: -1,
      style: {
        scrollSnapType: 'y mandatory',
        overscrollBehavior: 'contain',
        // Safari needs the prefix, and all other browsers accept it.
        WebkitUserSelect: 'none',
        cursor: 'grab',
      },
    },
  };
}

export const snapPoint = { scrollSnapAlign: 'center', scrollSnapStop: 'always' };
