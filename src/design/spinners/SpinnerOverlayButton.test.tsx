import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from 'testing/renderInApp';
import { SpinnerOverlayButton } from './SpinnerOverlayButton';

test('blocks the screen only at first, and further presses until the action has ended', () => {
  jest.useFakeTimers();
  const save = jest.fn();
  renderInApp(
    <SpinnerOverlayButton isActive text="Save" activeText="Saving" testID="save" onPress={save} />,
  );
  const isBlocked = () => screen.queryAllByLabelText('Saving').length > 0;
  expect(isBlocked()).toBe(true);
  act(() => jest.advanceTimersByTime(5000));
  expect(isBlocked()).toBe(false);
  fireEvent.press(screen.getByText('Saving'));
  expect(save).not.toHaveBeenCalled();
  jest.useRealTimers();
});
