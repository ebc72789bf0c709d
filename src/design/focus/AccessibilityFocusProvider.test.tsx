import { renderHook } from '@testing-library/react-native';
import { useContext } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';
import {
  AccessibilityFocusContext,
  AccessibilityFocusProvider,
} from './AccessibilityFocusProvider';

const view = (name: string) => ({ current: { name } as unknown as HostInstance });

beforeEach(() => jest.useFakeTimers());

test('moves the screen reader back to the button that opened the modal, but only once', () => {
  const move = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const { result } = renderHook(() => useContext(AccessibilityFocusContext), {
    wrapper: AccessibilityFocusProvider,
  });
  const { setModalTriggerButtonRef, setFocusOnModalTriggerButton } = result.current;
  const [first, second] = [view('first'), view('second')];

  setModalTriggerButtonRef(first);
  setFocusOnModalTriggerButton();
  jest.advanceTimersByTime(300);
  expect(move.mock.calls).toEqual([[first.current, 'focus']]);

  // The second modal opens before the provider has cleared the first button.
  setModalTriggerButtonRef(second);
  jest.advanceTimersByTime(1000);
  setFocusOnModalTriggerButton();
  jest.advanceTimersByTime(1000);
  expect(move).toHaveBeenLastCalledWith(second.current, 'focus');

  setFocusOnModalTriggerButton();
  jest.advanceTimersByTime(1000);
  expect(move).toHaveBeenCalledTimes(2);
});
