import { type ComponentProps, createContext, useContext, useState } from 'react';
import { ScrollView } from 'react-native';

type Listener = () => void;

/** The blocks that wait to be scrolled into view. */
const WaitingContext = createContext<Set<Listener> | undefined>(undefined);

export const useWaitingBlocks = () => useContext(WaitingContext);

/** A scroll view that wakes the `SlideUp` blocks inside it. */
export function AnimatedScrollView({ onScroll, ...props }: ComponentProps<typeof ScrollView>) {
  const [waiting] = useState(() => new Set<Listener>());
  return (
    <WaitingContext value={waiting}>
      <ScrollView
        scrollEventThrottle={50}
        {...props}
        onScroll={(event) => {
          for (const enter of waiting) enter();
          onScroll?.(event);
        }}
      />
    </WaitingContext>
  );
}
