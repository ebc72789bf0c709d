import { act, renderHook } from '@testing-library/react-native';
import { reportNetworkState } from './memory';
import { useIsConnected } from './useIsConnected';

test('only a device that knows it is offline counts as offline', () => {
  const { result } = renderHook(useIsConnected);
  const report = (isConnected: boolean | null) => {
    act(() => reportNetworkState({ type: 'unknown', isConnected, isInternetReachable: null }));
    return result.current.isConnected;
  };
  expect([null, false, true].map(report)).toEqual([true, false, true]);
});
