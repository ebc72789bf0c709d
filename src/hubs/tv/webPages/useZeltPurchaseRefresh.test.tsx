import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import {
  type Buyer,
  DATA_REFRESH_INTERVAL,
  useZeltPurchaseRefresh,
} from './useZeltPurchaseRefresh';

jest.mock('helpers/logError');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a reported purchase starts one poll, which ends when the profile contains TV', () => {
  const refetchProfile = jest.fn();
  const tab = { isFocused: () => true };
  const { result, rerender } = renderHook((buyer: Buyer) => useZeltPurchaseRefresh(buyer), {
    initialProps: { hasZelt: false, refetchProfile },
    wrapper: ({ children }) => (
      <NavigationContext value={tab as NavigationProp<ParamListBase>}>{children}</NavigationContext>
    ),
  });
  const post = (text: string) => act(() => result.current.processProspectWebEvent(text));
  const wait = () => act(() => jest.advanceTimersByTime(DATA_REFRESH_INTERVAL));
  const bought = JSON.stringify({ tag: 'orvo.hook.web.buy.complete' });

  for (const other of ['not JSON', `[${bought}]`, '{"tag":"other"}']) post(other);
  expect(result.current.isRefreshingPackages).toBe(false);

  post(bought);
  expect(refetchProfile).not.toHaveBeenCalled();
  wait();
  post(bought);
  wait();
  expect(refetchProfile).toHaveBeenCalledTimes(2);
  // A hidden tab would not notice that the profile contains TV.
  jest.spyOn(tab, 'isFocused').mockReturnValueOnce(false);
  wait();
  expect(refetchProfile).toHaveBeenCalledTimes(2);

  rerender({ hasZelt: true, refetchProfile });
  wait();
  expect(refetchProfile).toHaveBeenCalledTimes(2);
  expect(result.current.isRefreshingPackages).toBe(false);
});
