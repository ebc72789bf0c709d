import type { WaitingRoomConfig } from 'config/remote';
import type { WaitingRoomState } from 'core/store/waitingRoomSlice';

// The store's times are unix seconds; "now" is in milliseconds throughout.

/** The place of a customer who joins the queue now. */
export const joinQueue = ({ waitTimeMins, exemptTimeMins }: WaitingRoomConfig, now: number) => ({
  storedQueueEndTime: Math.floor(now / 1000 + waitTimeMins * 60),
  storedExemptEndTime: Math.floor(now / 1000 + waitTimeMins * 60 + exemptTimeMins * 60),
});

/** Rounded down, so below 0 as soon as the time has passed. */
export const calculateRemainingMinutes = (endTime: number, now: number) =>
  Math.floor((endTime * 1000 - now) / 60_000);

export const hasPassed = (endTime: number | undefined, now: number) =>
  endTime !== undefined && calculateRemainingMinutes(endTime, now) < 0;

/** They have done their waiting, and their turn has not yet run out. */
export const isExempt = (place: WaitingRoomState, now: number) =>
  hasPassed(place.storedQueueEndTime, now) && !hasPassed(place.storedExemptEndTime, now);
