import { noop } from './values';

/**
 * Returns a function that runs tasks one after the other. A task that fails does not stop the next.
 */
export function takeTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Outcome>(task: () => Promise<Outcome>) => {
    const outcome = last.then(task);
    last = outcome.catch(noop);
    return outcome;
  };
}
