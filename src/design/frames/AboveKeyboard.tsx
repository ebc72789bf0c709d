import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

/** Keeps a form clear of the keyboard. No phone's window shrinks for it; a browser's does. */
export const AboveKeyboard = ({ offset, children }: PropsWithChildren<{ offset?: number }>) => (
  <KeyboardAvoidingView
    behavior="padding"
    enabled={Platform.OS !== 'web'}
    keyboardVerticalOffset={offset}
    style={{ flex: 1 }}
  >
    {children}
  </KeyboardAvoidingView>
);
