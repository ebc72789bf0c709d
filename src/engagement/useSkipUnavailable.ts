import { useHasElapsed } from 'core/loading/useHasElapsed';
import { useEffect, useEffectEvent } from 'react';

/** The app waits this long for an optional screen, then opens without it. */
export const LONGEST_WAIT = 5000;

type State = { isReady: boolean; isLoading: boolean };

/** Calls `onSkip` if the content of an optional screen fails to load or takes too long. */
export function useSkipUnavailable({ isReady, isLoading }: State, onSkip: () => void) {
  const hasTimedOut = useHasElapsed(LONGEST_WAIT);
  const isUnavailable = !isReady && (!isLoading || hasTimedOut);
  const skip = useEffectEvent(onSkip);

  useEffect(() => {
    if (isUnavailable) skip();
  }, [isUnavailable]);
}
