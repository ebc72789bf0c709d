import { type PropsWithChildren, useEffect, useState } from 'react';
import { View } from 'react-native';

/** In milliseconds, for slow fingers. */
const LONGEST_DOUBLE_TAP = 1000;

/** Takes no touch at first: a double tap on the button before would land on this one. */
export function HeldBack({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), LONGEST_DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);

  return <View style={{ pointerEvents: isReady ? 'auto' : 'none' }}>{children}</View>;
}
