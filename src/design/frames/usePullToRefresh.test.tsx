import { act, renderHook } from '@testing-library/react-native';
import { usePullToRefresh } from './usePullToRefresh';

beforeEach(() => jest.useFakeTimers());

function start(refresh: () => Promise<unknown>) {
  const { result } = renderHook(() => usePullToRefresh(refresh));
  return () => result.current.refreshControl?.props;
}

test('starts a refresh at most every 30 seconds', async () => {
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

test('hides the indicator if the refresh fails', async () => {
  const control = start(() => Promise.reject(new Error('No response')));
  let pulled: Promise<void> | undefined;

  act(() => {
    pulled = control()?.onRefresh();
  });
  expect(control()?.refreshing).toBe(true);

  await act(() => expect(pulled).resolves.toBeUndefined());
  expect(control()?.refreshing).toBe(false);
});
