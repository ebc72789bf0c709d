import { subscribeToRemoteConfig } from 'config/remote';
import { useAppSelector } from 'core/store';
import type { AppStatus } from 'core/store/appStatusSlice';
import { useEffect, useState } from 'react';
import { isExempt } from '../blocking/queue';
import { getRemoteConfigAppStatus } from './getRemoteConfigAppStatus';

const check = () => ({ status: getRemoteConfigAppStatus(), checkedAt: Date.now() });

/** What the gate shows. It is decided anew after each fetch of the settings, and only then. */
export function useAppStatus(): AppStatus {
  const [{ status, checkedAt }, setCheck] = useState(check);
  // By the time of the check, so that a turn that runs out throws nobody out in mid-use.
  const isTheirTurn = useAppSelector(({ waitingRoom }) => isExempt(waitingRoom, checkedAt));
  useEffect(() => subscribeToRemoteConfig(() => setCheck(check())), []);

  return status === 'waitingRoomMode' && isTheirTurn ? 'launchApp' : status;
}
