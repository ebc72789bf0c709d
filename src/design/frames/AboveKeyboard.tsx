import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';
import { useSheetTop } from './SheetBoundary';

/** Keeps a form clear of the keyboard. No phone's window shrinks for it; a browser's does. */
export function AboveKeyboard({ offset = 0, children }: PropsWithChildren<{ offset?: number }>) {
  const sheetTop = useSheetTop();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS !== 'web'}
      // It takes the place that its parent gives it for its place in the window.
      keyboardVerticalOffset={sheetTop + offset}
      style={{ flex: 1 }}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
