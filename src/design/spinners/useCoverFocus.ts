import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { setAccessibilityFocus } from 'design/focus';
import { type RefObject, useCallback, useEffect } from 'react';
import { type HostInstance, Keyboard } from 'react-native';

type View = RefObject<HostInstance | null>;

/**
 * Closes the keyboard, which would still type into a covered field, and moves the screen reader to
 * the cover. When the cover disappears, moves the screen reader to the button.
 */
export function useCoverFocus(cover: View, button?: View) {
  const { isFocused } = useNavigation();

  useFocusEffect(
    useCallback(() => {
      Keyboard.dismiss();
      setAccessibilityFocus(cover);
    }, [cover]),
  );
  useEffect(
    () => () => {
      if (isFocused()) setAccessibilityFocus(button);
    },
    [button, isFocused],
  );
}
