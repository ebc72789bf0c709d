import { LOADING_TIMEOUT } from 'helpers/timeLimits';
import { useIsConnected } from 'platform/network/useIsConnected';
import { useState } from 'react';
import { useHasElapsed } from './useHasElapsed';

type Progress = {
  /** True while data is loading that the hub cannot render without. */
  isLoading: boolean;
  /** True while other sections are loading. The hub waits for them, but only until the timeout. */
  isRestLoading: boolean;
  isError: boolean;
};

/** Returns true until the hub can appear. After that, it never returns to the spinner. */
export function useFirstLoad({ isLoading, isRestLoading, isError }: Progress) {
  const { isConnected } = useIsConnected();
  const [hasAppeared, setHasAppeared] = useState(false);
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT, !hasAppeared);

  const isWaitingForRest = isRestLoading && !hasTimedOut && isConnected && !isError;
  const isWaiting = !hasAppeared && (isLoading || isWaitingForRest);
  if (!hasAppeared && !isWaiting && !isError) setHasAppeared(true);

  return isWaiting;
}
