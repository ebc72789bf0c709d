import { useEffect, useState } from 'react';

// A loaded page counts as ready after this many milliseconds, because pages of other origins cannot
// run the script that reports when they are ready.
const READY_TIMEOUT = 1500;

const initialLoad = { hasLoadEnded: false, hasArrived: false, hasFailed: false };

/** Returns whether the first page is still loading, and whether the open one has failed. */
export function usePageState() {
  const [isFirstPageLoading, setIsFirstPageLoading] = useState(true);
  const [{ hasLoadEnded, hasArrived, hasFailed }, setLoad] = useState(initialLoad);

  useEffect(() => {
    if (!hasLoadEnded) return;
    const timer = setTimeout(() => setIsFirstPageLoading(false), READY_TIMEOUT);
    return () => clearTimeout(timer);
  }, [hasLoadEnded]);

  return {
    isFirstPageLoading,
    hasFailed,
    /** True if the frame has never shown a page, so replacing the frame loses nothing. */
    isMissing: hasFailed && !hasArrived,
    // Also called after a failed load, right after `markFailed`.
    markLoadEnded: () =>
      setLoad((load) => ({
        ...load,
        hasLoadEnded: true,
        hasArrived: load.hasArrived || !load.hasFailed,
      })),
    markReady: () => setIsFirstPageLoading(false),
    markFailed() {
      setIsFirstPageLoading(false);
      setLoad((load) => ({ ...load, hasFailed: true }));
    },
    clearFailure: () => setLoad((load) => ({ ...load, hasFailed: false })),
    /** Called when the frame has unmounted, to prepare for the next one. */
    reset: () => setLoad(initialLoad),
  };
}
