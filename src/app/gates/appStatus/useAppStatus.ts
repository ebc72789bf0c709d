import { subscribeToRemoteConfig } from 'config/remote';
import { useAppSelector } from 'core/store';
import { selectAppInteractionState } from 'core/store/appStatusSlice';
import { useEffect, useState } from 'react';
import { isExempt } from '../blocking/queue';
import { getRemoteConfigAppStatus } from './getRemoteConfigAppStatus';

const LONG_ABSENCE = 30 * 60_000;
/** Milliseconds. Later, a customer who has returned may be in the middle of something new. */
const FIRST_MOMENTS = 7000;

const check = () => ({ status: getRemoteConfigAppStatus(), checkedAt: Date.now() });

/**
 * Returns the status that decides whether the app may open. It is updated each time the remote
 * settings have been fetched. `isOverdue` is true for a required update after a long absence. The
 * app then closes although screens are open, or the update could wait for weeks.
 */
export function useAppStatus() {
  const [{ status, checkedAt }, setCheck] = useState(check);
  // Uses the time of the last check instead of the current time. Otherwise, a customer whose turn
  // ends would be thrown out while using the app.
  const isTheirTurn = useAppSelector(({ waitingRoom }) => isExempt(waitingRoom, checkedAt));
  const visits = useAppSelector(selectAppInteractionState);
  const { lastAppInteractionStart: returnedAt = 0, lastAppInteractionEnd: leftAt = returnedAt } =
    visits;
  const wasAway = returnedAt - leftAt >= LONG_ABSENCE;
  const isFirstCheck = checkedAt >= returnedAt && checkedAt < returnedAt + FIRST_MOMENTS;
  useEffect(() => subscribeToRemoteConfig(() => setCheck(check())), []);

  return {
    allowed: status === 'waitingRoomMode' && isTheirTurn ? 'launchApp' : status,
    isOverdue: status === 'shouldUpgrade' && wasAway && isFirstCheck,
  };
}
