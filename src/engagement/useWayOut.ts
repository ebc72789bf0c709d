import { useHasElapsed } from 'core/useHasElapsed';
import { useEffect, useEffectEvent } from 'react';

/** The app waits this long for optional questions, then opens without them. */
export const LONGEST_WAIT = 5000;

type State = { isReady: boolean; isOnItsWay: boolean };

/** Calls `onSkip` if the content of an optional screen fails to load or takes too long. */
export function useWayOut({ isReady, isOnItsWay }: State, letThrough: () => void) {
  const hasTimedOut = useHasElapsed(LONGEST_WAIT);
  const isHopeless = !isReady && !(isOnItsWay && !hasTimedOut);
  const giveUp = useEffectEvent(letThrough);

  useEffect(() => {
    if (isHopeless) giveUp();
  }, [isHopeless]);
}
