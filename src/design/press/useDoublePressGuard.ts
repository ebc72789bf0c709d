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

type Press = { place: Place; at: number; isStillThere: () => boolean };

let lastPress: Press | undefined;

function isSamePlace(place: Place, { place: last }: Press) {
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
  const mountedAt = useRef<number>(undefined);
  useEffect(() => {
    mountedAt.current = Date.now();
    return () => {
      mountedAt.current = undefined;
    };
  }, []);

  /** Presses by a script have no event. */
  return (event?: GestureResponderEvent) => {
    if (!event) return false;
    const place: Place = event.nativeEvent;
    const at = Date.now();
    if (lastPress && isSamePlace(place, lastPress)) {
      const revealedAt = lastPress.isStillThere() ? 0 : lastPress.at;
      const appearedAt = Math.max(mountedAt.current ?? 0, revealedAt);
      // The clock may have been set back since.
      if (appearedAt >= lastPress.at && Math.abs(at - appearedAt) < DOUBLE_PRESS) return true;
    }
    const isStillThere = () => !!mountedAt.current && navigation?.isFocused() !== false;
    lastPress = { place, at, isStillThere };
    return false;
  };
}
