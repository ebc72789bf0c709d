import { fireEvent, render, screen } from '@testing-library/react-native';
import { Listener } from 'testing/Listener';
import { CachedImage } from './CachedImage';

test('reports a failed picture once, and tries again if the URL changes', () => {
  const emitEvent = jest.fn();
  const picture = (uri: string) => (
    <Listener emitEvent={emitEvent}>
      <CachedImage source={{ uri }} testID="hero" />
    </Listener>
  );
  render(picture('https://cdn.test/lost.png'));
  fireEvent(screen.getByTestId('hero-cached-image'), 'error', { nativeEvent: {} });

  expect(screen.getByRole('image', { name: 'Error loading image' })).toBeOnTheScreen();
  expect(emitEvent.mock.calls).toEqual([
    [
      'network.error',
      'hero',
      { errorMessage: 'Error loading image', url: 'https://cdn.test/lost.png' },
    ],
  ]);

  screen.rerender(picture('https://cdn.test/found.png'));
  expect(screen.getByTestId('hero-cached-image')).toBeOnTheScreen();

  screen.rerender(picture('https://cdn.test/lost.png'));
  expect(screen.getByTestId('hero-cached-image')).toBeOnTheScreen();

  screen.rerender(picture(''));
  expect(screen.getByTestId('hero-cached-image-load-error')).toBeOnTheScreen();
  expect(emitEvent).toHaveBeenCalledTimes(1);
});
