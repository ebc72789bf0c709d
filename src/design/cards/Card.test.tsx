import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Card } from './Card';

const touch = {
  persist() {},
  currentTarget: { measure() {} },
  dispatchConfig: { registrationName: 'onResponderGrant' },
  nativeEvent: { touches: [{ pageX: 0, pageY: 0 }] },
};

test.each([
  ['does not press it if it then scrolls', 'responderTerminate', 0],
  ['presses it once when it lifts', 'responderRelease', 1],
])('a finger that rests on a card %s', (_, end, presses) => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(
    <Card onPress={onPress} testID="card">
      <Text>Your bill</Text>
    </Card>,
  );
  fireEvent(screen.getByTestId('card'), 'responderGrant', touch);
  act(() => jest.advanceTimersByTime(5000));
  fireEvent(screen.getByTestId('card'), end, touch);
  expect(onPress).toHaveBeenCalledTimes(presses);
});
