import { noop } from 'helpers/values';
import { type ComponentProps, createContext, useContext, useLayoutEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useKeepPlace } from './useKeepPlace';
import { type LazyFunctionProps, useTargetInView } from './useTargetInView';

type Listener = () => void;

/** The listeners of all blocks that have not scrolled into view yet. */
const WaitingContext = createContext<Set<Listener> | undefined>(undefined);

export const useWaitingBlocks = () => useContext(WaitingContext);

const CheckTargetContext = createContext<() => void>(noop);

/**
 * Returns a function that checks whether the scroll view's target is visible. Call it from the
 * target's `onLayout`, because in a tall window the target can become visible without a scroll.
 */
export const useCheckTarget = () => useContext(CheckTargetContext);

const NoticeContext = createContext<[boolean, (hasNotice: boolean) => void]>([true, noop]);

/**
 * Announces a notice at the top of the scroll view, and returns whether it can be rendered. The
 * scroll view has to be prepared in the same render, or it would keep its place below the notice.
 */
export function useNoticeAtTop(hasNotice: boolean) {
  const [isPrepared, prepare] = useContext(NoticeContext);
  useLayoutEffect(() => prepare(hasNotice), [hasNotice, prepare]);
  return hasNotice && isPrepared;
}

type Props = Omit<ComponentProps<typeof ScrollView>, 'ref' | 'onLayout' | 'onContentSizeChange'> & {
  lazyFunctionProps?: LazyFunctionProps;
};

/** Renders a scroll view that animates its `AnimatedSubsection` blocks as they appear. */
export function AnimatedScrollView({ onScroll, lazyFunctionProps, ...props }: Props) {
  const [waiting] = useState(() => new Set<Listener>());
  const notice = useState(false);
  const keepPlace = useKeepPlace(notice[0]);
  const checkTarget = useTargetInView(lazyFunctionProps);
  const checkAll = () => {
    for (const checkBlock of waiting) checkBlock();
    checkTarget();
  };
  return (
    <WaitingContext value={waiting}>
      <CheckTargetContext value={checkTarget}>
        <NoticeContext value={notice}>
          <ScrollView
            scrollEventThrottle={50}
            {...props}
            {...keepPlace}
            // Blocks also become visible if the window grows, or if something above them shrinks.
            onLayout={checkAll}
            onContentSizeChange={checkAll}
            onScroll={(event) => {
              checkAll();
              onScroll?.(event);
            }}
          />
        </NoticeContext>
      </CheckTargetContext>
    </WaitingContext>
  );
}
