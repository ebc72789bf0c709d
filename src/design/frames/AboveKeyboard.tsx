import { type PropsWithChildren, useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform } from 'react-native';
import { useSheetTop } from './SheetBoundary';

/** Keeps a form clear of the keyboard. No phone's window shrinks for it; a browser's does. */
export function AboveKeyboard({ offset = 0, children }: PropsWithChildren<{ offset?: number }>) {
  const sheetTop = useSheetTop();
  const isInTheWay = useIsInTheWay();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isInTheWay}
      // It takes the place that its parent gives it for its place in the window.
      keyboardVerticalOffset={sheetTop + offset}
      style={{ flex: 1 }}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

/**
 * Android's keyboard takes its leave with a lower edge that is too high by the system's bars, and
 * the view would keep a strip of that height free. So it may look only while there is a keyboard.
 */
function useIsInTheWay() {
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return Platform.OS === 'android' ? isShown : Platform.OS === 'ios';
}
