import { useMediaVariant } from 'content/queries';
import { LOADING_TIMEOUT } from 'core/useFirstLoad';
import { useHasElapsed } from 'core/useHasElapsed';

/** Pictures that a page waits for, but only so long. Later ones appear when they arrive. */
export function usePictures(keys: readonly string[]) {
  const { data, isLoading, refetch } = useMediaVariant(keys);
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT);
  return { data, isLoading: isLoading && !hasTimedOut, refetch };
}
