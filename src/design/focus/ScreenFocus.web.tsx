import { useNavigationState, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { ringless } from './ringless';

const screenStyle = { flex: 1, ...ringless };

/** Takes the keyboard into a screen that opens above another, and back when it closes. */
export function ScreenFocus({ children }: PropsWithChildren) {
  const { key } = useRoute();
  const isAbove = useNavigationState(({ routes }) => routes[0]?.key !== key);
  const [opener] = useState(isAbove ? document.activeElement : null);
  const screen = useRef<View>(null);

  useEffect(() => {
    const element: unknown = screen.current;
    if (!(opener instanceof HTMLElement && element instanceof HTMLElement)) return;
    // A field or a sheet inside may have taken it already.
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    return () => {
      // So may the screen that has taken this one's place.
      if (document.activeElement === document.body) opener.focus({ preventScroll: true });
    };
  }, [opener]);

  return (
    <View ref={screen} tabIndex={opener ? -1 : undefined} style={screenStyle}>
      {children}
    </View>
  );
}
