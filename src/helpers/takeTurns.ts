import { noop } from './values';

/** Gives a function that starts each task once those before it have ended, well or badly. */
export function takeTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Outcome>(task: () => Promise<Outcome>) => {
    const outcome = last.then(task);
    last = outcome.catch(noop);
    return outcome;
  };
}
