import { noop } from 'helpers/values';
import { type ComponentProps, createContext, useContext, useState } from 'react';
import { ScrollView } from 'react-native';
import { type LazyFunctionProps, useTargetInView } from './useTargetInView';

type Listener = () => void;

/** Called each time something in the scroll view may have moved in the window. */
const MoveListenersContext = createContext<Set<Listener> | undefined>(undefined);

/** Returns undefined outside an `AnimatedScrollView`. */
export const useMoveListeners = () => useContext(MoveListenersContext);

const CheckTargetContext = createContext<() => void>(noop);

/**
 * Returns a function that checks whether the scroll view's target is visible. Call it from the
 * target's `onLayout`, because in a tall window the target can become visible without a scroll.
 */
export const useCheckTarget = () => useContext(CheckTargetContext);

/**
 * On phones, visible content stays in place when something appears above it, but only if the
 * customer has scrolled. At the top, they see what is new. Browsers do the same by themselves.
 */
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 0 };

type Props = Omit<ComponentProps<typeof ScrollView>, 'onLayout' | 'onContentSizeChange'> & {
  lazyFunctionProps?: LazyFunctionProps;
};

/** Renders a scroll view that animates its `AnimatedSubsection` blocks as they appear. */
export function AnimatedScrollView({ onScroll, lazyFunctionProps, ...props }: Props) {
  const [listeners] = useState(() => new Set<Listener>());
  const checkTarget = useTargetInView(lazyFunctionProps);
  const checkAll = () => {
    for (const listener of listeners) listener();
    checkTarget();
  };
  return (
    <MoveListenersContext value={listeners}>
      <CheckTargetContext value={checkTarget}>
        <ScrollView
          scrollEventThrottle={50}
          maintainVisibleContentPosition={keepPlace}
          {...props}
          // Blocks also become visible if the window grows, or if something above them shrinks.
          onLayout={checkAll}
          onContentSizeChange={checkAll}
          onScroll={(event) => {
            checkAll();
            onScroll?.(event);
          }}
        />
      </CheckTargetContext>
    </MoveListenersContext>
  );
}
