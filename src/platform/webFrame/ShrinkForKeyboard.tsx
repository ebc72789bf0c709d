import { type PropsWithChildren, useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, View } from 'react-native';

/** Android 10. */
const FIRST_UPDATED = 29;

/**
 * Returns whether the keyboard would cover a page. The web view of Android 7 to 9 is no longer
 * updated, and only newer ones scroll a page above the keyboard in a window that fills the screen.
 */
export const isCoveredByKeyboard = () =>
  Platform.OS === 'android' && Platform.Version < FIRST_UPDATED;

/** Shrinks the page by the height that the keyboard covers. */
export function ShrinkForKeyboard({ children }: PropsWithChildren) {
  const view = useRef<View>(null);
  const keyboardTop = useRef(Number.POSITIVE_INFINITY);
  const [paddingBottom, setPaddingBottom] = useState(0);

  const update = useCallback(() => {
    view.current?.measureInWindow((_x, y, _width, height) =>
      setPaddingBottom(Math.max(0, y + height - keyboardTop.current)),
    );
  }, []);

  useEffect(() => {
    const moveTo = (top: number) => {
      keyboardTop.current = top;
      update();
    };
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => moveTo(event.endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => moveTo(Number.POSITIVE_INFINITY)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [update]);

  return (
    <View ref={view} onLayout={update} style={{ flex: 1, paddingBottom }}>
      {children}
    </View>
  );
}
