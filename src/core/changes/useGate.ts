import { useIsCustomerBusy } from 'core/session/openTasks';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsChanging } from './useIsChanging';

/**
 * Milliseconds. Some tasks close one screen before they open the next. Also gives the customer time
 * to see that what they have just done was successful.
 */
const PAUSE_AFTER_TASK = 3000;

/**
 * Returns `status`, but lets a gate close only between things: while the customer is in the middle
 * of something or a change is in flight, an open gate stays open. Without `open`, every new status
 * waits. Before a gate closes late, `recheck` fetches the status again, because the reason may be
 * gone. If `isOverdue`, the gate waits only for changes in flight.
 */
export function useGate<Status>(
  status: Status,
  open?: Status,
  recheck = async () => {},
  isOverdue = false,
): Status {
  const isChanging = useIsChanging();
  const isBusy = (useIsCustomerBusy() && !isOverdue) || isChanging;
  const [wasBusy, setWasBusy] = useState(false);
  if (isBusy && !wasBusy) setWasBusy(true);

  const [shown, setShown] = useState(status);
  const mustWait = open === undefined || shown === open;
  const next = mustWait && (isBusy || wasBusy) ? shown : status;
  if (next !== shown) setShown(next);

  const endTask = useEffectEvent(async (isSamePause: () => boolean) => {
    if (next !== status) await recheck();
    if (isSamePause()) setWasBusy(false);
  });
  useEffect(() => {
    if (isBusy || !wasBusy) return;
    let isOver = false;
    const timer = setTimeout(() => endTask(() => !isOver), PAUSE_AFTER_TASK);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isBusy, wasBusy]);

  return next;
}
