import { type ComponentProps, createContext, useContext, useState } from 'react';
import { ScrollView } from 'react-native';

type Listener = () => void;

/** The blocks that wait to be scrolled into view. */
const WaitingContext = createContext<Set<Listener> | undefined>(undefined);

export const useWaitingBlocks = () => useContext(WaitingContext);

type Props = Omit<ComponentProps<typeof ScrollView>, 'onLayout' | 'onContentSizeChange'>;

/** A scroll view that wakes the `AnimatedSubsection` blocks inside it. */
export function AnimatedScrollView({ onScroll, ...props }: Props) {
  const [waiting] = useState(() => new Set<Listener>());
  const wake = () => {
    for (const enter of waiting) enter();
  };
  return (
    <WaitingContext value={waiting}>
      <ScrollView
        scrollEventThrottle={50}
        {...props}
        // Blocks also come into view when the window grows, or when something above them shrinks.
        onLayout={wake}
        onContentSizeChange={wake}
        onScroll={(event) => {
          wake();
          onScroll?.(event);
        }}
      />
    </WaitingContext>
  );
}
