import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import type { Timer, Timers } from './useTimer';

/**
 * Creates the time-to-interactive timers. Each has an active trace, so that the requests of a
 * loading screen belong to that trace.
 */
export function createTimers({
  emitEvent,
  startTrace,
  endTrace,
}: DataLayer): Timers & { stopAll(): void } {
  const timers = new Map<string, Timer>();

  function finish(id: string, { startTime, traceId }: Timer, extra?: { message: string }) {
    emitEvent(EventAction.LOAD, id, { duration: Date.now() - startTime, ...extra });
    endTrace(traceId);
    timers.delete(id);
  }

  return {
    timers,

    startTimer(id) {
      const startTime = Date.now();
      const replaced = timers.get(id);
      if (replaced) endTrace(replaced.traceId);
      const traceId = startTrace(EventAction.LOAD, `${id}-initial-loading-tti`, undefined, true);
      timers.set(id, { startTime, traceId });
    },

    stopTimer(id) {
      const timer = timers.get(id);
      if (timer) finish(id, timer);
      else emitEvent(EventAction.APP_EVENT, id, { message: `Timer with ID ${id} was not found.` });
    },

    stopAll() {
      for (const [id, timer] of timers) finish(id, timer, { message: 'TTI duration ended early.' });
    },
  };
}
