import { useTheme } from 'design/theme';
import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useSheetTop } from './SheetBoundary';

/** Keeps a form above the phone's keyboard. Browsers scroll to the focused field by themselves. */
export function AboveKeyboard({ offset = 0, children }: PropsWithChildren<{ offset?: number }>) {
  const sheetTop = useSheetTop();
  const { colors } = useTheme();
  return (
    <KeyboardAvoidingView
      behavior="padding"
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
