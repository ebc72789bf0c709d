import type { PropsWithChildren } from 'react';
import Toast, { type ToastConfigParams } from 'react-native-toast-message';
import { ToastBox, toastTypes } from './ToastBox';

// The toast library calls these as plain functions, so only a component inside them can use the
// theme.
const config = Object.fromEntries(
  toastTypes.map((type) => [
    type,
    ({ text1, text1Style, isVisible }: ToastConfigParams<unknown>) => (
      <ToastBox type={type} text={text1} textStyle={text1Style} isVisible={isVisible} />
    ),
  ]),
);

export const ToastNotificationProvider = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <Toast config={config} />
  </>
);
