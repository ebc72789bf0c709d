import { startTransition, useEffect, useState } from 'react';

const EACH_FRAME = 12;

/** How many of so many rows to draw: a few more each frame, since hundreds at once freeze the page. */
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
