import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

/** Keeps a form clear of the keyboard. Only iOS does not see to that by itself. */
export const AboveKeyboard = ({ offset, children }: PropsWithChildren<{ offset?: number }>) => (
  <KeyboardAvoidingView
    behavior="padding"
    enabled={Platform.OS === 'ios'}
    keyboardVerticalOffset={offset}
    style={{ flex: 1 }}
  >
    {children}
  </KeyboardAvoidingView>
);
