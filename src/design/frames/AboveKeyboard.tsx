import { useTheme } from 'design/theme';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform } from 'react-native';
import { useSheetTop } from './SheetBoundary';

/** Keeps a form above the phone's keyboard. Browsers scroll to the focused field by themselves. */
export function AboveKeyboard({ offset = 0, children }: PropsWithChildren<{ offset?: number }>) {
  const sheetTop = useSheetTop();
  const avoidsKeyboard = useAvoidsKeyboard();
  const { colors } = useTheme();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={avoidsKeyboard}
      // `KeyboardAvoidingView` measures its position within its parent and uses it as the position
      // in the window. The offset corrects the difference.
      keyboardVerticalOffset={sheetTop + offset}
      // A positive offset leaves a gap above the keyboard.
      style={{ flex: 1, backgroundColor: colors.mainBackground }}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

/**
 * Returns whether the form has to avoid the keyboard.
 *
 * When Android's keyboard closes, it reports a position that is too high by the height of the
 * system bars. The form would then keep a gap of that height at the bottom, so it only avoids the
 * keyboard while the keyboard is open.
 */
function useAvoidsKeyboard() {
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
