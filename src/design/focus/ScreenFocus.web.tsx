import { useNavigationState, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { ringless } from './ringless';

const screenStyle = { flex: 1, ...ringless };

/** For each open screen: what opened it, what opened that one's screen, and so on. */
const trails = new WeakMap<Element, HTMLElement[]>();

function getTrailTo(element: Element | null): HTMLElement[] {
  if (!(element instanceof HTMLElement)) return [];
  let holder: Element | null = element;
  while (holder && !trails.has(holder)) holder = holder.parentElement;
  return [element, ...((holder && trails.get(holder)) ?? [])];
}

/** Takes the keyboard into a screen that opens above another, and back when it closes. */
export function ScreenFocus({ children }: PropsWithChildren) {
  const { key } = useRoute();
  const isAbove = useNavigationState(({ routes }) => routes[0]?.key !== key);
  const [openers] = useState(() => getTrailTo(isAbove ? document.activeElement : null));
  const screen = useRef<View>(null);

  useEffect(() => {
    const element: unknown = screen.current;
    if (openers.length === 0 || !(element instanceof HTMLElement)) return;
    trails.set(element, openers);
    // A field or a sheet inside may have taken it already.
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    return () => {
      // So may the screen that has taken this one's place.
      if (document.activeElement !== document.body) return;
      // The nearest is gone if this screen has replaced its screen.
      openers.find(({ isConnected }) => isConnected)?.focus({ preventScroll: true });
    };
  }, [openers]);

  return (
    <View ref={screen} tabIndex={openers.length > 0 ? -1 : undefined} style={screenStyle}>
      {children}
    </View>
  );
}
