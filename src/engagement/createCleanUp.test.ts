import { storage, stored } from 'platform/storage/memory';
import { createCleanUp } from './createCleanUp';

const failOnce = () =>
  jest.fn().mockRejectedValueOnce(new Error('Down')).mockResolvedValue(undefined);

beforeEach(() => {
  jest.restoreAllMocks();
  stored.clear();
});

test('repeats a failed clean-up after a restart, until it succeeds', async () => {
  const forget = failOnce();
  await expect(createCleanUp('owed', forget).run()).rejects.toThrow('Down');

  await createCleanUp('owed', forget).settle();
  await createCleanUp('owed', forget).settle();
  expect(forget).toHaveBeenCalledTimes(2);
});

test('repeats a failed clean-up in the same session even if storage is full', async () => {
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('Storage is full'));
  const forget = failOnce();
  const cleanUp = createCleanUp('owed', forget);
  await expect(cleanUp.run()).rejects.toThrow('Down');

  await cleanUp.settle();
  expect(forget).toHaveBeenCalledTimes(2);
});
