import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, StyleSheet, Text } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

const window = { x: 0, y: 0, width: 390, height: 844 };

const report = (event: string, screenY: number) =>
  act(async () => {
    DeviceEventEmitter.emit(event, { endCoordinates: { ...window, screenY }, duration: 0 });
  });

test('on Android, the form avoids the keyboard, and uses the whole height again afterwards', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <AboveKeyboard>
      <Text>Form</Text>
    </AboveKeyboard>,
  );
  const getRoomBelow = () => StyleSheet.flatten(screen.root.props.style).paddingBottom;
  await act(async () =>
    fireEvent(screen.root, 'layout', {
      nativeEvent: { layout: window },
      persist() {},
    }),
  );

  await report('keyboardDidShow', 500);
  expect(getRoomBelow()).toBe(344);

  // When the keyboard closes, Android reports a position without the height of the system bars.
  await report('keyboardDidHide', 844 - 24 - 48);
  expect(getRoomBelow()).toBe(0);

  await report('keyboardDidShow', 500);
  expect(getRoomBelow()).toBe(344);
});
