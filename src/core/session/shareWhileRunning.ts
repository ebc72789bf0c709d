import { rememberSignIn } from './signInNumber';

type Running<Outcome> = { outcome: Promise<Outcome>; isSameSignIn(): boolean };

/** Whoever asks while the work is under way for the same customer gets its outcome. */
export function shareWhileRunning<Outcome>(work: () => Promise<Outcome>): () => Promise<Outcome> {
  let running: Running<Outcome> | undefined;

  return () => {
    if (running?.isSameSignIn()) return running.outcome;

    const outcome = work().finally(() => {
      if (running?.outcome === outcome) running = undefined;
    });
    running = { outcome, isSameSignIn: rememberSignIn() };
    return outcome;
  };
}
