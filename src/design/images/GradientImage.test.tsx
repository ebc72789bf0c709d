import MaskedView from '@react-native-masked-view/masked-view';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { changeAppState } from 'platform/appState/memory';
import { Platform } from 'react-native';
import { GradientImage } from './GradientImage';

const open = (uri: string) =>
  render(<GradientImage image={{ uri }} gradientStyle="vendraGradient" testID="sim" />);

test.each([
  ['android', 'https://cdn.test/sim.png', false],
  ['android', 'https://cdn.test/sim.svg?v=2', true],
  ['ios', 'https://cdn.test/sim.png', true],
] as const)('%s fills %s in a masked view: %s', (phone, uri, isMasked) => {
  jest.replaceProperty(Platform, 'OS', phone);
  open(uri);
  expect(screen.UNSAFE_queryAllByType(MaskedView)).toHaveLength(isMasked ? 1 : 0);
  expect(screen.UNSAFE_getByType(Image).props.tintColor === undefined).toBe(isMasked);
});

test('loads a failed picture again when the customer returns', () => {
  open('https://cdn.test/sim.png');
  fireEvent(screen.getByTestId('sim-shape'), 'error', { nativeEvent: {} });
  expect(screen.queryByTestId('sim-shape')).toBeNull();
  act(() => changeAppState(false));
  act(() => changeAppState(true));
  expect(screen.getByTestId('sim-shape')).toBeOnTheScreen();
});
