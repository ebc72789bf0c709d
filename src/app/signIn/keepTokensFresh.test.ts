import { changeAppState } from 'platform/appState/memory';
import { keepTokensFresh } from './keepTokensFresh';

const minute = 60_000;

test('checks the tokens every minute, but only while the app is in use', async () => {
  jest.useFakeTimers();
  const refreshIfCloseToExpiry = jest.fn().mockRejectedValue(new Error('No response'));
  const emitEvent = jest.fn();
  const stop = keepTokensFresh({ refreshIfCloseToExpiry, emitEvent });
  const countAfter = async (minutes: number) => {
    await jest.advanceTimersByTimeAsync(minutes * minute);
    return refreshIfCloseToExpiry.mock.calls.length;
  };

  expect(await countAfter(2)).toBe(3);
  changeAppState(false);
  expect(await countAfter(5)).toBe(3);
  changeAppState(true);
  expect(await countAfter(1)).toBe(5);
  stop();
  changeAppState(true);
  expect(await countAfter(5)).toBe(5);
  expect(emitEvent).toHaveBeenCalledWith(
    'app.auth.error',
    'oauth2-monitor',
    expect.objectContaining({ message: 'No response' }),
  );
});

test('starts no timer after a sign-out during the first check', async () => {
  jest.useFakeTimers();
  const refreshIfCloseToExpiry = jest.fn().mockResolvedValue(undefined);
  keepTokensFresh({ refreshIfCloseToExpiry, emitEvent: jest.fn() })();
  await jest.advanceTimersByTimeAsync(2 * minute);
  expect(refreshIfCloseToExpiry).toHaveBeenCalledTimes(1);
});
