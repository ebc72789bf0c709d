import { createContext, useContext } from 'react';

export type Timer = { startTime: number; traceId: string };

/** Named timers that measure how long screens take to become usable. */
export type Timers = {
  timers: ReadonlyMap<string, Timer>;
  startTimer(id: string): void;
  stopTimer(id: string): void;
};

export const TimerContext = createContext<Timers | undefined>(undefined);

export function useTimer(): Timers {
  const timers = useContext(TimerContext);
  if (!timers) throw new Error('useTimer must be used within TTIProvider');
  return timers;
}
