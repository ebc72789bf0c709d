import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test('ignores further presses during the cooldown, but stays enabled', () => {
  jest.useFakeTimers();
  const save = jest.fn();
  render(<Button text="Save" onPress={save} debounceTimer={1000} />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));

  press();
  act(() => jest.advanceTimersByTime(300));
  press();
  expect(save).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button')).toBeEnabled();

  act(() => jest.advanceTimersByTime(700));
  press();
  expect(save).toHaveBeenCalledTimes(2);
});
