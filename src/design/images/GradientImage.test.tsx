import MaskedView from '@react-native-masked-view/masked-view';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { changeAppState } from 'platform/appState/memory';
import { Platform } from 'react-native';
import { GradientImage } from './GradientImage';

const create = (uri: string) => (
  <GradientImage image={{ uri }} gradientStyle="vendraGradient" testID="sim" />
);
const open = (uri: string) => render(create(uri));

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

test('loads another picture after one has failed', () => {
  open('https://cdn.test/sim.png');
  fireEvent(screen.getByTestId('sim-shape'), 'error', { nativeEvent: {} });
  screen.rerender(create('https://cdn.test/phone.png'));
  expect(screen.getByTestId('sim-shape')).toBeOnTheScreen();
});

test('loads a failed picture again when the customer returns', () => {
  open('https://cdn.test/sim.png');
  fireEvent(screen.getByTestId('sim-shape'), 'error', { nativeEvent: {} });
  expect(screen.queryByTestId('sim-shape')).toBeNull();
  act(() => changeAppState(false));
  act(() => changeAppState(true));
  expect(screen.getByTestId('sim-shape')).toBeOnTheScreen();
});
