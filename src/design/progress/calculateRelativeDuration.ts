/** Returns the progress from 0 to 1. Any progress towards a total of 0 counts as complete. */
export const getFraction = (progress: number, total: number) =>
  Math.min(1, Math.max(0, progress / total || 0));

/**
 * Returns how long a bar's animation takes: from a quarter of the full duration for an empty bar to
 * the full duration for a full bar.
 */
export const calculateRelativeDuration = (progress: number, total: number, fullDuration: number) =>
  (fullDuration / 4) * (1 + 3 * getFraction(progress, total));
