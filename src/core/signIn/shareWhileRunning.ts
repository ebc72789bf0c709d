import { rememberCustomer } from 'core/session/currentSignIn';

type Running<Outcome> = { outcome: Promise<Outcome>; isSameCustomer(): boolean };

/**
 * Wraps an asynchronous function. Calls made while an earlier call is pending return the same
 * promise, unless the customer has changed in the meantime.
 */
export function shareWhileRunning<Inputs extends unknown[], Outcome>(
  work: (...inputs: Inputs) => Promise<Outcome>,
): (...inputs: Inputs) => Promise<Outcome> {
  let running: Running<Outcome> | undefined;

  return (...inputs) => {
    if (running?.isSameCustomer()) return running.outcome;

    const outcome = work(...inputs).finally(() => {
      if (running?.outcome === outcome) running = undefined;
    });
    running = { outcome, isSameCustomer: rememberCustomer() };
    return outcome;
  };
}
