import { store } from 'core/store';
import { announce } from 'design/text/announce';
import { whenInUse } from 'platform/appState/whenInUse';
import { Platform, type StyleProp, type TextStyle } from 'react-native';
import Toast from 'react-native-toast-message';
import type { ToastType } from './ToastBox';

type Options = { type?: ToastType; textStyle?: StyleProp<TextStyle> };

const DISPLAY_TIME = 6000;

/**
 * Shows a short message at the bottom of the current screen, without covering its tab bar. Its time
 * begins when the customer can see it, because they may be using another app.
 */
export const showToast = (text: string, options?: Options) => whenInUse(() => show(text, options));

function show(text: string, { type = 'plain', textStyle }: Options = {}) {
  const { placement, offsetBottom } = store.getState().toast;
  Toast.show({
    type,
    text1: text,
    text1Style: textStyle,
    position: placement,
    // `ToastNotificationProvider` adds the offsets. Above a keyboard, a toast needs none.
    topOffset: 0,
    bottomOffset: 0,
    keyboardOffset: -offsetBottom,
    visibilityTime: DISPLAY_TIME,
  });
  // On other platforms, screen readers announce a new toast by themselves.
  if (Platform.OS === 'ios') announce(text);
}
