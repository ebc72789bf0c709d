import { act, renderHook } from '@testing-library/react-native';
import { useDefaultProgressBarAnimation } from '.';

test('a bar that jumps calls back once, after the duration of the animation', () => {
  jest.useFakeTimers();
  const arrive = jest.fn();
  const { result, rerender } = renderHook(() =>
    useDefaultProgressBarAnimation({
      currentProgress: 1,
      total: 2,
      enabled: false,
      completedCallback: () => arrive(),
    }),
  );
  expect(result.current).toBe('50%');

  act(() => jest.advanceTimersByTime(500));
  expect(arrive).not.toHaveBeenCalled();
  rerender({});
  act(() => jest.advanceTimersByTime(100));
  expect(arrive).toHaveBeenCalledTimes(1);
  rerender({});
  act(() => jest.advanceTimersByTime(1000));
  expect(arrive).toHaveBeenCalledTimes(1);
});
