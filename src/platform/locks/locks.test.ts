import { createLocks } from './createLocks';

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

test('work with the same name runs one after another, also after a failure or a timeout', async () => {
  const locks = createLocks();
  const log: string[] = [];
  const run = (label: string, milliseconds: number, longestWait?: number) =>
    locks
      .run(
        'basket',
        async () => {
          log.push(`${label} starts`);
          await pause(milliseconds);
          log.push(`${label} ends`);
          if (label === 'first') throw new Error('Failed');
        },
        { longestWait },
      )
      .catch((failure) => log.push(`${label}: ${failure.message}`));

  await Promise.all([
    run('first', 40),
    run('impatient', 0, 10),
    run('last', 0),
    locks.run('profile', async () => log.push('another name')),
  ]);
  expect(log).toEqual([
    'first starts',
    'another name',
    'impatient: Another change is still in progress: basket',
    'first ends',
    'first: Failed',
    'last starts',
    'last ends',
  ]);
});
