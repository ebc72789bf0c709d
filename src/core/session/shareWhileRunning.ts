import { rememberCustomer } from './signInNumber';

type Running<Outcome> = { outcome: Promise<Outcome>; isSameCustomer(): boolean };

/**
 * Wraps a function so that calls during a pending one share its result, as long as the customer is
 * the same.
 */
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
