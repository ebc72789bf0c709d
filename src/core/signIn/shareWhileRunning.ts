import { rememberCustomer } from 'core/session/signInNumber';

type Running<Outcome> = { outcome: Promise<Outcome>; isSameCustomer(): boolean };

/**
 * Wraps an asynchronous function. Calls made while an earlier call is pending return the same
 * promise, unless the customer has changed in the meantime.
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
