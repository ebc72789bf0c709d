import { useIsConnected } from 'platform/network/useIsConnected';
import { useState } from 'react';
import { useHasElapsed } from './useHasElapsed';

/** A service that stays silent costs its own piece, which takes its place when it comes. */
export const LOADING_TIMEOUT = 5000;

type Progress = {
  /** What the hub cannot be drawn without. */
  isLoading: boolean;
  /** The pieces that it had better appear with. */
  isRestLoading: boolean;
  isError: boolean;
};

/** Whether a hub is still to appear. Once it has, it never gives way to the spinner again. */
export function useFirstLoad({ isLoading, isRestLoading, isError }: Progress) {
  const { isConnected } = useIsConnected();
  const [hasAppeared, setHasAppeared] = useState(false);
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT, !hasAppeared);

  const waitsForRest = isRestLoading && !hasTimedOut && isConnected && !isError;
  const isToAppear = !hasAppeared && (isLoading || waitsForRest);
  if (!hasAppeared && !isToAppear && !isError) setHasAppeared(true);

  return isToAppear;
}
