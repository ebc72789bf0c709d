import { useEffect, useState } from 'react';

// A loaded page counts as ready after this many milliseconds, because pages of other origins cannot
// run the script that reports when they are ready.
const READY_TIMEOUT = 1500;

// iPhones do not report a response that breaks off, and a page may wait for one of its parts forever.
const LONGEST_LOAD = 30_000;

const initialLoad = {
  hasStarted: false,
  hasLoadEnded: false,
  hasArrived: false,
  hasFailed: false,
  hasCrashed: false,
};

/** Returns whether the first page is still loading, and whether the open one has failed. */
export function usePageState() {
  const [isFirstPageLoading, setIsFirstPageLoading] = useState(true);
  const [{ hasLoadEnded, hasArrived, hasFailed, hasCrashed }, setLoad] = useState(initialLoad);

  useEffect(() => {
    const timeout = hasLoadEnded ? READY_TIMEOUT : LONGEST_LOAD;
    const timer = setTimeout(() => setIsFirstPageLoading(false), timeout);
    return () => clearTimeout(timer);
  }, [hasLoadEnded]);

  return {
    isFirstPageLoading,
    hasFailed,
    /** True if the frame stays blank, because the phone has ended the page's process. */
    hasCrashed,
    /** True if the frame has never shown a page, so replacing the frame loses nothing. */
    isMissing: hasFailed && !hasArrived,
    markStarted: () => setLoad((load) => (load.hasStarted ? load : { ...load, hasStarted: true })),
    // Also called after a failed load, right after `markFailed`. Android calls it before, too, but
    // does not start such a load.
    markLoadEnded: () =>
      setLoad((load) => ({
        ...load,
        hasLoadEnded: true,
        hasArrived: load.hasArrived || (load.hasStarted && !load.hasFailed),
      })),
    markReady: () => setIsFirstPageLoading(false),
    markFailed() {
      setIsFirstPageLoading(false);
      setLoad((load) => ({ ...load, hasFailed: true }));
    },
    markCrashed: () => setLoad((load) => ({ ...load, hasFailed: true, hasCrashed: true })),
    clearFailure: () => setLoad((load) => ({ ...load, hasFailed: false })),
    /** Called when the frame has unmounted, to prepare for the next one. */
    reset: () => setLoad(initialLoad),
  };
}
