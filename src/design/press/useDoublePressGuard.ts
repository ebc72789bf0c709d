import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { type GestureResponderEvent, Platform } from 'react-native';

/**
 * In milliseconds. Nobody can read a new button and press it in this time, but the second press of a
 * double press comes sooner.
 */
export const DOUBLE_PRESS = 400;

/** In points. The two presses of a double press are not further apart than this. */
const REACH = 40;

/** The last two fields exist only in browsers. */
type Place = { pageX: number; pageY: number; pointerType?: string; detail?: number };

type Press = { place: Place; time: number; isStillThere: () => boolean };

let lastPress: Press | undefined;

function isSamePlace(place: Place, last: Place) {
  // Browsers count quick clicks in one place, at the speed that the user has set. A press of a key
  // has no count, and `ScreenFocus` ignores the second one.
  if (Platform.OS === 'web' && place.pointerType !== 'touch') return Number(place.detail) > 1;
  // On phones, the press of a key has no position, so the distance is not a number.
  return !(Math.hypot(place.pageX - last.pageX, place.pageY - last.pageY) > REACH);
}

/**
 * Returns a function that tells whether a press is the second one of a double press that was meant
 * for another button. The first press has replaced that button with this one, or has revealed this
 * one behind it.
 */
export function useDoublePressGuard() {
  const navigation = use(NavigationContext);
  const mount = useRef<{ time: number; lastPress?: Press }>(undefined);
  useEffect(() => {
    mount.current = { time: performance.now(), lastPress };
    return () => {
      mount.current = undefined;
    };
  }, []);

  /** Presses by a script have no event. */
  return (event?: GestureResponderEvent) => {
    if (!event) return false;
    const place: Place = event.nativeEvent;
    // The time of the press itself. A busy phone can handle the second press much later. Only the
    // touches of phones have `timestamp`.
    const time = event.nativeEvent.timestamp ?? event.timeStamp;

    if (lastPress && isSamePlace(place, lastPress.place)) {
      const isNew =
        mount.current?.lastPress === lastPress &&
        performance.now() - mount.current.time < DOUBLE_PRESS;
      const isRevealed = !lastPress.isStillThere() && time - lastPress.time < DOUBLE_PRESS;
      if (isNew || isRevealed) return true;
    }
    const isStillThere = () => !!mount.current && navigation?.isFocused() !== false;
    lastPress = { place, time, isStillThere };
    return false;
  };
}
