import { useHasElapsed } from 'core/useHasElapsed';
import { useEffect, useEffectEvent } from 'react';

/** For how long a question that the app can do without may hold it back. */
export const LONGEST_WAIT = 5000;

type State = { isReady: boolean; isOnItsWay: boolean };

/** Lets the customer through when what a gate would show cannot be had, or takes too long. */
export function useWayOut({ isReady, isOnItsWay }: State, letThrough: () => void) {
  const hasTimedOut = useHasElapsed(LONGEST_WAIT);
  const isHopeless = !isReady && !(isOnItsWay && !hasTimedOut);
  const giveUp = useEffectEvent(letThrough);

  useEffect(() => {
    if (isHopeless) giveUp();
  }, [isHopeless]);
}
