import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

/** Keeps a form clear of the keyboard. Only iOS does not see to that by itself. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'ios'} style={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
);
