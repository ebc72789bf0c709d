import { noop } from 'helpers/values';
import { type ComponentProps, createContext, useContext, useState } from 'react';
import { ScrollView } from 'react-native';
import { type LazyFunctionProps, useTargetInView } from './useTargetInView';

type Listener = () => void;

/** The blocks that wait to be scrolled into view. */
const WaitingContext = createContext<Set<Listener> | undefined>(undefined);

export const useWaitingBlocks = () => useContext(WaitingContext);

const LookForTargetContext = createContext<() => void>(noop);

/** For the target's own `onLayout`: in a tall window it can appear without moving anything. */
export const useLookForTarget = () => useContext(LookForTargetContext);

type Props = Omit<ComponentProps<typeof ScrollView>, 'onLayout' | 'onContentSizeChange'> & {
  lazyFunctionProps?: LazyFunctionProps;
};

/** A scroll view that wakes the `AnimatedSubsection` blocks inside it. */
export function AnimatedScrollView({ onScroll, lazyFunctionProps, ...props }: Props) {
  const [waiting] = useState(() => new Set<Listener>());
  const lookForTarget = useTargetInView(lazyFunctionProps);
  const wake = () => {
    for (const enter of waiting) enter();
    lookForTarget();
  };
  return (
    <WaitingContext value={waiting}>
      <LookForTargetContext value={lookForTarget}>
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
      </LookForTargetContext>
    </WaitingContext>
  );
}
