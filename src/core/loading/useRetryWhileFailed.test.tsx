import { act, renderHook } from '@testing-library/react-native';
import { remoteValues } from 'platform/remoteConfig/memory';
import { useRetryWhileFailed } from './useRetryWhileFailed';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

afterEach(() => jest.useRealTimers());

test('retries less and less often, although each retry is pending for a while', async () => {
  jest.useFakeTimers();
  const retry = jest.fn();
  const { result, rerender } = renderHook(
    ({ hasFailed }: { hasFailed?: boolean }) => useRetryWhileFailed(hasFailed, retry),
    { initialProps: { hasFailed: true } },
  );
  for (let seconds = 0; seconds < 600; seconds += 5) {
    await act(() => jest.advanceTimersByTimeAsync(5000));
    rerender({ hasFailed: undefined });
    expect(result.current).toBe(true);
    rerender({ hasFailed: true });
  }
  expect(retry.mock.calls.length).toBeGreaterThan(2);
  expect(retry.mock.calls.length).toBeLessThan(8);

  rerender({ hasFailed: false });
  retry.mockClear();
  await act(() => jest.advanceTimersByTimeAsync(600_000));
  expect(retry).not.toHaveBeenCalled();
});

test('does not retry if the operator has set the retries to 0', async () => {
  jest.useFakeTimers();
  remoteValues.react_query_retries = 0;
  const retry = jest.fn();
  renderHook(() => useRetryWhileFailed(true, retry));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(retry).not.toHaveBeenCalled();
});
