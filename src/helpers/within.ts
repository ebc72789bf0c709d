/** Fails when the outcome takes longer. The work behind it goes on. */
export function within<Outcome>(milliseconds: number, outcome: Promise<Outcome>) {
  return new Promise<Outcome>((resolve, reject) => {
    const timer = setTimeout(
      () => reject(new Error(`No answer within ${milliseconds} ms`)),
      milliseconds,
    );
    outcome.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
