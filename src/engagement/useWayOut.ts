import { usePatience } from 'core/usePatience';
import { useEffect, useEffectEvent } from 'react';

/** For how long a question that the app can do without may hold it back. */
export const LONGEST_WAIT = 5000;

type State = { isReady: boolean; isOnItsWay: boolean };

/** Lets the customer through when what a gate would show cannot be had, or takes too long. */
export function useWayOut({ isReady, isOnItsWay }: State, letThrough: () => void) {
  const isPatient = usePatience(LONGEST_WAIT);
  const isHopeless = !isReady && !(isOnItsWay && isPatient);
  const giveUp = useEffectEvent(letThrough);

  useEffect(() => {
    if (isHopeless) giveUp();
  }, [isHopeless]);
}
