import { subscribeToRemoteConfig } from 'config/remote';
import { useAppSelector } from 'core/store';
import type { AppStatus } from 'core/store/appStatusSlice';
import { useEffect, useState } from 'react';
import { isExempt } from '../blocking/queue';
import { getRemoteConfigAppStatus } from './getRemoteConfigAppStatus';

const check = () => ({ status: getRemoteConfigAppStatus(), checkedAt: Date.now() });

/**
 * Returns the status that decides whether the app may open. It is updated each time the remote
 * settings have been fetched.
 */
export function useAppStatus(): AppStatus {
  const [{ status, checkedAt }, setCheck] = useState(check);
  // Uses the time of the last check instead of the current time. Otherwise, a customer whose turn
  // ends would be thrown out while using the app.
  const isTheirTurn = useAppSelector(({ waitingRoom }) => isExempt(waitingRoom, checkedAt));
  useEffect(() => subscribeToRemoteConfig(() => setCheck(check())), []);

  return status === 'waitingRoomMode' && isTheirTurn ? 'launchApp' : status;
}
