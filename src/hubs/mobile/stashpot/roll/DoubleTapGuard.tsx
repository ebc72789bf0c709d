import { type PropsWithChildren, useEffect, useState } from 'react';
import { View } from 'react-native';

/** In milliseconds. Long, because some people tap slowly. */
const LONGEST_DOUBLE_TAP = 1000;

/**
 * Disables the button inside it for a moment after it appears. Otherwise, the second tap of a
 * double tap on the previous button would press the new one.
 */
export function DoubleTapGuard({ children }: PropsWithChildren) {
  const [strayTaps, setStrayTaps] = useState(0);
  const [isReady, setIsReady] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each stray tap restarts the timer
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
