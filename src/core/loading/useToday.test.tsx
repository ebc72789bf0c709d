import { act, renderHook } from '@testing-library/react-native';
import { changeAppState } from 'platform/appState/memory';
import { useToday } from './useToday';

afterEach(() => jest.useRealTimers());

test('the day changes when the customer returns to the app on the next day', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 30, 22) });
  const { result } = renderHook(useToday);
  expect(result.current).toEqual(new Date(2026, 11, 30));

  act(() => changeAppState(false));
  jest.setSystemTime(new Date(2026, 11, 31, 8));
  act(() => changeAppState(true));
  expect(result.current).toEqual(new Date(2026, 11, 31));
});
