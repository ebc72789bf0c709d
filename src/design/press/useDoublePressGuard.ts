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

/** Only the touches of phones have `timestamp`. The last three fields exist only in browsers. */
type Place = {
  pageX: number;
  pageY: number;
  timestamp?: number;
  pointerType?: string;
  detail?: number;
  isTrusted?: boolean;
};

type Press = { place: Place; time: number; isStillThere: () => boolean };

let lastPress: Press | undefined;

function isSamePlace(place: Place, last: Place, wasPressedBefore: boolean) {
  // Browsers count quick clicks in one place, at the speed that the user has set. A press of a key
  // has no count. When a screen closes, the keyboard focus returns to the button that opened it.
  if (Platform.OS === 'web' && place.pointerType !== 'touch')
    return place.detail ? place.detail > 1 : wasPressedBefore;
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
  const mount = useRef<{ time: number; lastPress?: Press; wasPressed?: boolean }>(undefined);
  useEffect(() => {
    mount.current = { time: performance.now(), lastPress };
    return () => {
      mount.current = undefined;
    };
  }, []);

  return (event?: GestureResponderEvent) => {
    if (!event) return false;
    // For Enter on a tab, radio button or checkbox, react-native-web passes the browser's own event.
    const place: Place = event.nativeEvent ?? event;
    // A script has pressed the button, for example because of an arrow key. Such a press is never
    // the second of a double press. If a script forwards a touch or a click, there is a pointer type.
    if (place.isTrusted === false && !place.pointerType) return false;
    // The time of the press itself. A busy phone can handle the second press much later.
    const time = place.timestamp ?? event.timeStamp;

    if (lastPress && isSamePlace(place, lastPress.place, !!mount.current?.wasPressed)) {
      const isNew =
        mount.current?.lastPress === lastPress &&
        performance.now() - mount.current.time < DOUBLE_PRESS;
      const isRevealed = !lastPress.isStillThere() && time - lastPress.time < DOUBLE_PRESS;
      if (isNew || isRevealed) return true;
    }
    const isStillThere = () => !!mount.current && navigation?.isFocused() !== false;
    lastPress = { place, time, isStillThere };
    if (mount.current) mount.current.wasPressed = true;
    return false;
  };
}
