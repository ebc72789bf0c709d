import MaskedView from '@react-native-masked-view/masked-view';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { changeAppState } from 'platform/appState/memory';
import { Platform } from 'react-native';
import { Stop } from 'react-native-svg';
import { GradientImage } from './GradientImage';

function open(uri: string) {
  render(<GradientImage image={{ uri }} gradientStyle="vendraGradient" testID="sim" />);
  return (result: 'load' | 'error') =>
    fireEvent(screen.UNSAFE_getByType(Image), result, { nativeEvent: {} });
}

test.each([
  ['android', 'https://cdn.test/sim.png', false],
  ['android', 'https://cdn.test/sim.svg?v=2', true],
  ['ios', 'https://cdn.test/sim.png', true],
] as const)('%s fills %s in a masked view: %s', (phone, uri, isMasked) => {
  jest.replaceProperty(Platform, 'OS', phone);
  open(uri)('load');
  expect(screen.UNSAFE_queryAllByType(MaskedView)).toHaveLength(isMasked ? 1 : 0);
  expect(screen.UNSAFE_queryAllByType(Stop).length > 0).toBe(!isMasked);
  expect(screen.getByTestId('sim-maskElement-image')).toBeOnTheScreen();
});

test('loads a failed picture again when the customer returns', () => {
  const finish = open('https://cdn.test/sim.png');
  finish('error');
  act(() => changeAppState(false));
  act(() => changeAppState(true));
  finish('load');
  expect(screen.getByTestId('sim-maskElement-image')).toBeOnTheScreen();
});
