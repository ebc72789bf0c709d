import { useNavigationState, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { noFocusRing } from './noFocusRing';
import { returnFocus } from './returnFocus';

const screenStyle = { flex: 1, ...noFocusRing };

/**
 * Maps each open screen to the element that opened it, followed by the elements that opened the
 * screens underneath.
 */
const trails = new WeakMap<Element, HTMLElement[]>();

function getTrailTo(element: Element | null): HTMLElement[] {
  if (!(element instanceof HTMLElement)) return [];
  let holder: Element | null = element;
  while (holder && !trails.has(holder)) holder = holder.parentElement;
  return [element, ...((holder && trails.get(holder)) ?? [])];
}

/**
 * Moves the keyboard focus into a screen that opens above another one. The screen underneath may
 * stay visible, but cannot take the focus. When the screen closes, the focus returns to the element
 * that opened it.
 */
export function ScreenFocus({ children }: PropsWithChildren) {
  const { key } = useRoute();
  const isAbove = useNavigationState(({ routes }) => routes[0]?.key !== key);
  // False while this screen closes, because it keeps the focus until it unmounts.
  const isCovered = useNavigationState(({ routes, index }) =>
    routes.slice(0, index).some((route) => route.key === key),
  );
  const [openers] = useState(() => getTrailTo(isAbove ? document.activeElement : null));
  const screen = useRef<View>(null);

  useEffect(() => {
    const element: unknown = screen.current;
    if (openers.length === 0 || !(element instanceof HTMLElement)) return;
    trails.set(element, openers);
    // A field or sheet inside the screen may already have the focus.
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    return () => {
      // If another screen has replaced this one, the new screen may already have the focus.
      if (document.activeElement !== document.body) return;
      // If this screen has replaced the one that contained its opener, that element no longer
      // exists. The focus then returns to the opener of a screen further down.
      const opener = openers.find(({ isConnected }) => isConnected);
      if (opener) returnFocus(opener);
    };
  }, [openers]);

  return (
    <View
      ref={screen}
      tabIndex={openers.length > 0 ? -1 : undefined}
      // React Native's types do not know this attribute.
      {...{ inert: isCovered }}
      style={screenStyle}
    >
      {children}
    </View>
  );
}
