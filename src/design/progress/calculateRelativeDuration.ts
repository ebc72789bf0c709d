/** Returns the progress from 0 to 1. Any progress towards a total of 0 counts as complete. */
export const getFraction = (progress: number, total: number) =>
  Math.min(1, Math.max(0, progress / total || 0));

/** An empty bar takes a quarter of the full duration, a full bar takes all of it. */
export const calculateRelativeDuration = (progress: number, total: number, fullDuration: number) =>
  (fullDuration / 4) * (1 + 3 * getFraction(progress, total));
