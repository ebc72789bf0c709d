import { startTransition, useEffect, useState } from 'react';

const EACH_FRAME = 12;

/**
 * Returns how many items to render. The count grows a little with each frame, because rendering
 * hundreds of items at once would freeze the page.
 */
export function useGrowingCount(total: number) {
  const [count, setCount] = useState(EACH_FRAME);
  if (total <= EACH_FRAME && count !== EACH_FRAME) setCount(EACH_FRAME);

  useEffect(() => {
    if (count >= total) return;
    const frame = requestAnimationFrame(() => startTransition(() => setCount(count + EACH_FRAME)));
    return () => cancelAnimationFrame(frame);
  }, [count, total]);

  return Math.max(0, Math.min(count, total));
}
