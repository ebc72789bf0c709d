import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PressableWithAnalytics } from './PressableWithAnalytics';

test.each([
  ['a slow press counts', 1500, 1],
  ['a long press does nothing', 2500, 0],
])('without a long press action, %s', async (_, duration, presses) => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(
    <PressableWithAnalytics onPress={onPress}>
      <Text>View</Text>
    </PressableWithAnalytics>,
  );
  await userEvent.longPress(screen.getByText('View'), { duration });
  expect(onPress).toHaveBeenCalledTimes(presses);
});
