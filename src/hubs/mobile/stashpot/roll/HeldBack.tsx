import { type PropsWithChildren, useEffect, useState } from 'react';
import { View } from 'react-native';

/** In milliseconds, for slow fingers. */
const LONGEST_DOUBLE_TAP = 1000;

/** Waits for the finger to pause: a double tap on the button before would land on this one. */
export function HeldBack({ children }: PropsWithChildren) {
  const [strayTaps, setStrayTaps] = useState(0);
  const [isReady, setIsReady] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each stray tap begins the wait anew
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), LONGEST_DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [strayTaps]);

  return (
    <View onTouchStart={isReady ? undefined : () => setStrayTaps((count) => count + 1)}>
      <View style={{ pointerEvents: isReady ? 'auto' : 'none' }}>{children}</View>
    </View>
  );
}
