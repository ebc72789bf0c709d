import { useIsFocused } from '@react-navigation/native';
import { setAccessibilityFocus } from 'design/focus';
import { noFocusRing } from 'design/focus/noFocusRing';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { View } from 'react-native';

/**
 * Renders the heading of a screen that can appear without a press from the customer. Moves the
 * focus of screen readers and keyboards to the heading as soon as no other screen covers it.
 */
export function FocusedHeading({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  const heading = useRef<View>(null);
  const isDone = useRef(false);

  useEffect(() => {
    if (!isFocused || isDone.current) return;
    isDone.current = true;
    setAccessibilityFocus(heading);
  }, [isFocused]);

  return (
    <View ref={heading} accessible accessibilityRole="header" aria-level={2} style={noFocusRing}>
      {children}
    </View>
  );
}
