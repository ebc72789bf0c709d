import type { WaitingRoomConfig } from 'config/remote';
import { useAppDispatch, useAppSelector } from 'core/store';
import {
  clearWaitingRoomConfiguration,
  setWaitingRoomConfiguration,
} from 'core/store/waitingRoomSlice';
import { useEffect, useEffectEvent, useState } from 'react';
import { calculateRemainingMinutes, hasLostPlace, isExempt, joinQueue } from './queue';

export const WaitingRoomStatus = { WAITING: 'waiting', EXEMPT: 'exempt' } as const;

/** Adds the customer to the queue, unless they are already in it, and counts down the minutes. */
export function useWaitingRoom(settings: WaitingRoomConfig) {
  const dispatch = useAppDispatch();
  const place = useAppSelector(({ waitingRoom }) => waitingRoom);
  const { storedQueueEndTime: queueEnd } = place;
  const [lastTick, setLastTick] = useState<number>();

  const join = useEffectEvent(() =>
    dispatch(setWaitingRoomConfiguration(joinQueue(settings, Date.now()))),
  );
  const checkPlace = useEffectEvent(() => {
    const isLost = hasLostPlace(place, settings, Date.now());
    setLastTick(isLost ? undefined : Date.now());
    if (isLost) dispatch(clearWaitingRoomConfiguration());
  });

  useEffect(() => {
    if (queueEnd === undefined) return void join();
    const ticker = setInterval(() => checkPlace(), 1000);
    return () => clearInterval(ticker);
  }, [queueEnd]);

  const isCounting = lastTick !== undefined && queueEnd !== undefined;
  return {
    queueCountDown: isCounting ? calculateRemainingMinutes(queueEnd, lastTick) : undefined,
    waitingRoomStatus:
      isCounting && isExempt(place, lastTick)
        ? WaitingRoomStatus.EXEMPT
        : WaitingRoomStatus.WAITING,
  };
}
