import { useEffect, useState } from 'react';

// A page of another origin cannot be given the script that says it is ready.
const PATIENCE_AFTER_LOAD = 1500;

/** Whether the first page is still awaited, and whether the open one has failed. */
export function usePageState(isFrameShown: boolean) {
  const [isAwaited, setIsAwaited] = useState(true);
  const [hasLoadEnded, setHasLoadEnded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // The next frame tries afresh.
  if (hasFailed && !isFrameShown) setHasFailed(false);

  useEffect(() => {
    if (!hasLoadEnded) return;
    const timer = setTimeout(() => setIsAwaited(false), PATIENCE_AFTER_LOAD);
    return () => clearTimeout(timer);
  }, [hasLoadEnded]);

  return {
    isAwaited,
    hasFailed,
    markLoadEnded: () => setHasLoadEnded(true),
    markReady: () => setIsAwaited(false),
    markFailed() {
      setIsAwaited(false);
      setHasFailed(true);
    },
    forgetFailure: () => setHasFailed(false),
  };
}
