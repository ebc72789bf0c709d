import { act, renderHook } from '@testing-library/react-native';
import { reportNetworkState } from './memory';
import { useIsConnected } from './useIsConnected';

test('a device is offline only if the system reports that, not if the state is unknown', () => {
  const { result } = renderHook(useIsConnected);
  const report = (isConnected: boolean | null) => {
    act(() => reportNetworkState({ type: 'unknown', isConnected, isInternetReachable: null }));
    return result.current.isConnected;
  };
  expect([null, false, true].map(report)).toEqual([true, false, true]);
});
