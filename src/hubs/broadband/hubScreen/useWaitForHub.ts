import { useEffect, useState } from 'react';
import { useCorvContext } from '../network/provider';

/** Milliseconds. The bill, the state of the line and help must not hang on a silent hub. */
const longestWait = 5000;

/** Whether the tab is still held back for the hub's first answer. */
export function useWaitForHub() {
  const { isLoading } = useCorvContext().corvQuery;
  const [hasWaited, setHasWaited] = useState(false);

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setHasWaited(true), longestWait);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return isLoading && !hasWaited;
}
