import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect } from 'react';
import type { HostInstance } from 'react-native';

type View = RefObject<HostInstance | null>;

/**
 * Moves the keyboard focus to a cover, because a covered field cannot keep it. When the cover
 * disappears, moves the focus to the button, unless the customer has moved it in the meantime.
 */
export function useCoverFocus(cover: View, button?: View) {
  useFocusEffect(useCallback(() => cover.current?.focus(), [cover]));
  useEffect(
    () => () => {
      if (document.activeElement === document.body) button?.current?.focus();
    },
    [button],
  );
}
