import { fireEvent, render, screen } from '@testing-library/react-native';
import { remoteValues } from 'platform/remoteConfig/memory';
import { isMasked } from 'testing/isMasked';
import { Listener } from 'testing/Listener';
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

test('personal text stays masked after the operator has switched session replay off', () => {
  remoteValues.feature_flag_enable_contentsquare_session_replay = true;
  const { rerender } = render(<Text isPII>Marmalade-Kite-47</Text>);
  expect(isMasked(screen.getByText('Marmalade-Kite-47'))).toBe(true);

  // Recordings that have started go on.
  remoteValues.feature_flag_enable_contentsquare_session_replay = false;
  rerender(<Text isPII>Marmalade-Kite-48</Text>);
  expect(isMasked(screen.getByText('Marmalade-Kite-48'))).toBe(true);
});
