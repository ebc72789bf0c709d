import { useMediaVariant } from 'content/queries';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { LOADING_TIMEOUT } from 'helpers/timeLimits';

/**
 * Loads pictures that a page waits for. After a timeout, `isLoading` is false and the page renders
 * without them. Late pictures appear when they arrive.
 */
export function usePictures(keys: readonly string[]) {
  const { data, isLoading, refetch } = useMediaVariant(keys);
  const hasTimedOut = useHasElapsed(LOADING_TIMEOUT);
  return { data, isLoading: isLoading && !hasTimedOut, refetch };
}
