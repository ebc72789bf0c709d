import type { Pause } from './Pause';

export type Order<T> = (one: T, other: T) => number;

type Pausable = { pause: Pause; isDowntimeActive: boolean };

const FIRST = -Infinity;
export const LAST = Infinity;

/** Creates a comparator that puts lower ranks first. */
export const byRank =
  <Ranked>(rankOf: (member: Ranked) => number) =>
  <T extends Ranked>(one: T, other: T, tieBreaker?: Order<T>) => {
    const [rank, otherRank] = [rankOf(one), rankOf(other)];
    if (rank === otherRank) return tieBreaker?.(one, other) ?? 0;
    return rank < otherRank ? -1 : 1;
  };

/** Order: paused without an end, then by the end of the pause, then not paused. */
export const sortByPause = byRank(({ pause }: Pausable) => {
  if (!pause.isPaused) return LAST;
  return pause.hasEnd ? pause.pauseEnd.getTime() : FIRST;
});

/** Order: by the end of the downtime, then those without an end and those not in downtime. */
export const sortByDowntime = byRank(({ pause, isDowntimeActive }: Pausable) =>
  isDowntimeActive && pause.hasEnd ? pause.pauseEnd.getTime() : LAST,
);
