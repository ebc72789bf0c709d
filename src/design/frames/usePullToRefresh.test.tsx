import { act, renderHook, screen } from '@testing-library/react-native';
import { toDestination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { reportNetworkState } from 'platform/network/memory';
import { ScrollView } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { ScreenWithHeader } from './ScreenWithHeader';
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

test('shows no indicator without a connection, because the refresh waits for one', () => {
  const setConnected = (isConnected: boolean) =>
    act(() => reportNetworkState({ type: 'wifi', isConnected, isInternetReachable: null }));
  const control = start(() => new Promise(() => {}));
  const pull = () => act(() => void control()?.onRefresh());

  pull();
  expect(control()?.refreshing).toBe(true);
  setConnected(false);
  expect(control()?.refreshing).toBe(false);

  act(() => jest.advanceTimersByTime(30_000));
  pull();
  expect(control()?.refreshing).toBe(false);
});

test('hides the indicator when the customer leaves the screen during a refresh', async () => {
  const { DYNAMIC_ARTICLE } = ScreenNames;
  const waitForever = () => new Promise(() => {});
  const { navigation } = renderInApp(<ScreenWithHeader onRefreshPull={waitForever} />, {
    routes: [{ name: DYNAMIC_ARTICLE }],
  });
  const getControl = () => screen.UNSAFE_getByType(ScrollView).props.refreshControl.props;

  act(() => void getControl().onRefresh());
  expect(getControl().refreshing).toBe(true);

  await act(async () => navigation.navigate(...toDestination(DYNAMIC_ARTICLE)));
  expect(getControl().refreshing).toBe(false);
});
