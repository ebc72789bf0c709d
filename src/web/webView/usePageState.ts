import { useEffect, useState } from 'react';

// A page of another origin cannot be given the script that says it is ready.
const PATIENCE_AFTER_LOAD = 1500;

const unopened = { hasLoadEnded: false, hasArrived: false, hasFailed: false };

/** Whether the first page is still awaited, and whether the open one has failed. */
export function usePageState() {
  const [isAwaited, setIsAwaited] = useState(true);
  const [{ hasLoadEnded, hasArrived, hasFailed }, setLoad] = useState(unopened);

  useEffect(() => {
    if (!hasLoadEnded) return;
    const timer = setTimeout(() => setIsAwaited(false), PATIENCE_AFTER_LOAD);
    return () => clearTimeout(timer);
  }, [hasLoadEnded]);

  return {
    isAwaited,
    hasFailed,
    /** True if the frame has never shown a page, so that another frame loses nothing. */
    isMissing: hasFailed && !hasArrived,
    // A failed load ends too, right after its failure.
    markLoadEnded: () =>
      setLoad((load) => ({
        ...load,
        hasLoadEnded: true,
        hasArrived: load.hasArrived || !load.hasFailed,
      })),
    markReady: () => setIsAwaited(false),
    markFailed() {
      setIsAwaited(false);
      setLoad((load) => ({ ...load, hasFailed: true }));
    },
    forgetFailure: () => setLoad((load) => ({ ...load, hasFailed: false })),
    /** Called when the frame has gone. The next one starts afresh. */
    reset: () => setLoad(unopened),
  };
}
