export class TimedOut extends Error {
  override name = 'TimedOut';
}

/**
 * Rejects with `TimedOut` if the promise takes longer than this many milliseconds. The work itself
 * is not cancelled.
 */
export function within<Outcome>(milliseconds: number, outcome: Promise<Outcome>) {
  return new Promise<Outcome>((resolve, reject) => {
    const timer = setTimeout(
      () => reject(new TimedOut(`No answer within ${milliseconds} ms`)),
      milliseconds,
    );
    outcome.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
