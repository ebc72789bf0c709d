import { useAppSelector } from 'core/store';
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Toast, { type ToastConfigParams } from 'react-native-toast-message';
import { ToastBox, toastTypes } from './ToastBox';

/** Moves with the tab bar, which can appear or disappear while the toast is visible. */
function PlacedToast(toast: ComponentProps<typeof ToastBox>) {
  const { placement, offsetTop, offsetBottom } = useAppSelector((state) => state.toast);
  const space = placement === 'top' ? { paddingTop: offsetTop } : { paddingBottom: offsetBottom };
  return (
    <View pointerEvents="box-none" style={[styles.place, space]} testID="toast-place">
      <ToastBox {...toast} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { width: '100%' } });

// The toast library calls these as plain functions, so only a component inside them can use the
// theme.
const config = Object.fromEntries(
  toastTypes.map((type) => [
    type,
    ({ text1, text1Style, isVisible }: ToastConfigParams<unknown>) => (
      <PlacedToast type={type} text={text1} textStyle={text1Style} isVisible={isVisible} />
    ),
  ]),
);

export const ToastNotificationProvider = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <Toast config={config} />
  </>
);
