import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { GradientImage } from './GradientImage';

test.each([
  ['android', 'https://cdn.test/sim.png', false],
  ['android', 'https://cdn.test/sim.svg?v=2', true],
  ['ios', 'https://cdn.test/sim.png', true],
] as const)('%s masks %s: %s', (phone, uri, isMask) => {
  jest.replaceProperty(Platform, 'OS', phone);
  render(<GradientImage image={{ uri }} gradientStyle="vendraGradient" testID="sim" />);
  expect(screen.getByTestId('sim-image')).toBeOnTheScreen();
  expect(screen.queryByTestId('sim-maskElement-image') !== null).toBe(isMask);
});
