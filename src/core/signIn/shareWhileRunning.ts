import { getCustomerNumber } from 'core/session/currentSignIn';

/**
 * Wraps an asynchronous function. Calls made while an earlier call is pending return the same
 * promise, unless the customer has changed in the meantime.
 */
export function shareWhileRunning<Inputs extends unknown[], Outcome>(
  work: (...inputs: Inputs) => Promise<Outcome>,
): (...inputs: Inputs) => Promise<Outcome> {
  let running: { outcome: Promise<Outcome>; customer: number } | undefined;

  return (...inputs) => {
    if (running?.customer === getCustomerNumber()) return running.outcome;

    const outcome = work(...inputs).finally(() => {
      if (running?.outcome === outcome) running = undefined;
    });
    running = { outcome, customer: getCustomerNumber() };
    return outcome;
  };
}
