import { fireEvent, render, screen } from '@testing-library/react-native';
import { remoteValues } from 'platform/remoteConfig/memory';
import { Listener } from 'telemetry/Listener';
import { Text } from './Text';

test('a pressable text is a link that tracks each press before it runs the action', () => {
  const trackPress = jest.fn();
  const open = jest.fn(() => expect(trackPress.mock.calls).toEqual([['terms']]));
  render(
    <Listener trackPress={trackPress}>
      <Text onPress={open} analyticsElement="terms">
        Terms
      </Text>
    </Listener>,
  );
  fireEvent.press(screen.getByRole('link', { name: 'Terms' }));
  expect(open).toHaveBeenCalledWith();
});

test.each([
  [true, true],
  [false, false],
])('with session recording: %s, personal text is masked: %s', (isRecorded, isMasked) => {
  remoteValues.feature_flag_enable_contentsquare_session_replay = isRecorded;
  render(<Text isPII>07700 900123</Text>);
  expect(JSON.stringify(screen.toJSON()).includes('"masked"')).toBe(isMasked);
});
