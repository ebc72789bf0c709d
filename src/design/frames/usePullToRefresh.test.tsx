import { act, renderHook } from '@testing-library/react-native';
import { usePullToRefresh } from './usePullToRefresh';

beforeEach(() => jest.useFakeTimers());

function start(refresh: () => Promise<unknown>) {
  const { result } = renderHook(() => usePullToRefresh(refresh));
  return () => result.current.refreshControl?.props;
}

test('refreshes begin at least 30 seconds apart', async () => {
  const refresh = jest.fn(async () => {});
  const control = start(refresh);
  const pull = () => act(() => control()?.onRefresh());

  await pull();
  act(() => jest.advanceTimersByTime(29_999));
  await pull();
  expect(refresh).toHaveBeenCalledTimes(1);

  act(() => jest.advanceTimersByTime(1));
  await pull();
  expect(refresh).toHaveBeenCalledTimes(2);
});

test('the indicator also ends when the refresh fails', async () => {
  const control = start(() => Promise.reject(new Error('No answer')));
  let pulled: Promise<void> | undefined;

  act(() => {
    pulled = control()?.onRefresh();
  });
  expect(control()?.refreshing).toBe(true);

  await act(() => expect(pulled).resolves.toBeUndefined());
  expect(control()?.refreshing).toBe(false);
});
