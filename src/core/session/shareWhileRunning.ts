import { rememberCustomer } from './signInNumber';

type Running<Outcome> = { outcome: Promise<Outcome>; isSameCustomer(): boolean };

/** Whoever asks while the work is under way for the same customer gets its outcome. */
export function shareWhileRunning<Outcome>(work: () => Promise<Outcome>): () => Promise<Outcome> {
  let running: Running<Outcome> | undefined;

  return () => {
    if (running?.isSameCustomer()) return running.outcome;

    const outcome = work().finally(() => {
      if (running?.outcome === outcome) running = undefined;
    });
    running = { outcome, isSameCustomer: rememberCustomer() };
    return outcome;
  };
}
