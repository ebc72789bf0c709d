import type { WaitingRoomConfig } from 'config/remote';
import type { WaitingRoomState } from 'core/store/waitingRoomSlice';

// The store contains Unix seconds, but `now` is always in milliseconds.

/** Minutes. If the operator sets 0, nobody would ever get into the app. */
const SHORTEST_TURN = 1;

/** Returns when a customer who joins the queue now can enter the app, and when their turn ends. */
export const joinQueue = ({ waitTimeMins, exemptTimeMins }: WaitingRoomConfig, now: number) => ({
  storedQueueEndTime: Math.floor(now / 1000 + waitTimeMins * 60),
  storedExemptEndTime: Math.floor(
    now / 1000 + waitTimeMins * 60 + Math.max(exemptTimeMins, SHORTEST_TURN) * 60,
  ),
});

/** Rounds down, so the result is negative as soon as the time has passed. */
export const calculateRemainingMinutes = (endTime: number, now: number) =>
  Math.floor((endTime * 1000 - now) / 60_000);

const hasPassed = (endTime: number | undefined, now: number) =>
  endTime !== undefined && calculateRemainingMinutes(endTime, now) < 0;

/**
 * True if the customer should join the queue again. They have missed their turn, or would wait
 * longer than a customer who joins now, because the operator has shortened the queue or the clock
 * was fast when they joined.
 */
export const hasLostPlace = (place: WaitingRoomState, settings: WaitingRoomConfig, now: number) =>
  hasPassed(place.storedExemptEndTime, now) ||
  (place.storedQueueEndTime ?? 0) > joinQueue(settings, now).storedQueueEndTime;

/** True if the customer has finished waiting and their turn has not ended yet. */
export const isExempt = (place: WaitingRoomState, now: number) =>
  hasPassed(place.storedQueueEndTime, now) && !hasPassed(place.storedExemptEndTime, now);
