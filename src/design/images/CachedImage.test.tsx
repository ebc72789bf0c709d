import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { reportNetworkState } from 'platform/network/memory';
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

const connect = (isConnected: boolean) =>
  act(() => reportNetworkState({ type: 'wifi', isConnected, isInternetReachable: null }));

test('tries a failed picture again each time the customer returns, until it loads', () => {
  const addListener = jest.fn();
  const emitEvent = jest.fn();
  render(
    <NavigationContext value={{ addListener, isFocused: () => true } as never}>
      <Listener emitEvent={emitEvent}>
        <CachedImage source={{ uri: 'https://cdn.test/hero.png' }} testID="hero" />
      </Listener>
    </NavigationContext>,
  );
  const attempts = new Set();
  const finish = (result: 'load' | 'error') => {
    const picture = screen.UNSAFE_getByType(Image);
    attempts.add(picture.instance);
    fireEvent(picture, result, { nativeEvent: {} });
  };
  finish('error');
  finish('error');
  connect(false);
  connect(true);
  finish('error');
  const [event, reopen] = addListener.mock.calls[0];
  expect(event).toBe('focus');
  act(reopen);

  // The fallback stays, so that nothing flickers if the picture is lost for good.
  expect(screen.queryByTestId('hero-cached-image')).toBeNull();
  finish('load');
  expect(screen.getByTestId('hero-cached-image')).toBeOnTheScreen();
  expect(attempts.size).toBe(4);
  expect(emitEvent).toHaveBeenCalledTimes(1);
});
