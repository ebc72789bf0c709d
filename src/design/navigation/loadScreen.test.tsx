import { render, screen } from '@testing-library/react-native';
import { loadScreen } from './loadScreen';

test('on phones, a screen opens without showing a spinner first', () => {
  const Text = loadScreen(() => import('react-native'), 'Text');
  render(<Text>Your bill</Text>);
  expect(screen.getByText('Your bill')).toBeOnTheScreen();
});
