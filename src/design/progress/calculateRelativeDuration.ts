/** How much of the whole is reached, from 0 to 1. Progress without a total is complete. */
export const getFraction = (progress: number, total: number) =>
  Math.min(1, Math.max(0, progress / total || 0));

/** An empty bar takes a quarter of the time, a full one all of it. */
export const calculateRelativeDuration = (progress: number, total: number, fullDuration: number) =>
  (fullDuration / 4) * (1 + 3 * getFraction(progress, total));
