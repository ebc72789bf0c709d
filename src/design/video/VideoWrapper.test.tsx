import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AnimatedScrollView } from 'design/press/AnimatedScrollView';
import { changeAppState } from 'platform/appState/memory';
import { reportNetworkState } from 'platform/network/memory';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { VideoWrapper } from './VideoWrapper';

const open = (video: ReactElement) => render(video, { wrapper: NavigationContainer });

test('shows a tile if a video fails, until there is another URL', () => {
  open(<VideoWrapper url="one.mp4" testID="trailer" />);
  fireEvent(screen.getByTestId('video-player'), 'error');
  expect(screen.getByLabelText('Error loading video').props.testID).toBe(
    'trailer-video-load-error',
  );

  screen.rerender(<VideoWrapper url="two.mp4" testID="trailer" />);
  expect(screen.getByTestId('video-player').props.url).toBe('two.mp4');
});

test('an optional video without a URL counts as missing, not as an error', () => {
  open(<VideoWrapper url="" optional />);
  expect(screen.getByTestId('video-load-missing')).toBeOnTheScreen();
});

test.each([
  ['pauses', false, true],
  ['with controls plays on', true, false],
])('a video %s while it is scrolled out of the window', (_, controls, isPaused) => {
  open(
    <AnimatedScrollView testID="page">
      <VideoWrapper url="one.mp4" controls={controls} />
    </AnimatedScrollView>,
  );
  function scrollTo(top: number, height = 300) {
    jest
      .mocked(View.prototype.measureInWindow)
      .mockImplementationOnce((tell) => tell(0, top, 390, height));
    fireEvent.scroll(screen.getByTestId('page'));
    return screen.getByTestId('video-player').props.paused;
  }
  expect([scrollTo(-299), scrollTo(-301)]).toEqual([false, isPaused]);
  // In a hidden tab, a view has no size.
  expect([scrollTo(0, 0), scrollTo(60)]).toEqual([isPaused, false]);
});

// Phones pause every video when the customer leaves the app, and do not resume it.
test('a video without controls plays on when the customer returns to the app', () => {
  open(<VideoWrapper url="one.mp4" controls={false} />);
  const isPausedWhile = (isActive: boolean) => {
    act(() => changeAppState(isActive));
    return screen.getByTestId('video-player').props.paused;
  };
  expect([isPausedWhile(false), isPausedWhile(true)]).toEqual([true, false]);
});

test('a failed video starts again when the connection is back and the customer can see it', () => {
  open(<VideoWrapper url="one.mp4" />);
  const connect = (isConnected: boolean) =>
    act(() => reportNetworkState({ type: 'wifi', isConnected, isInternetReachable: null }));
  connect(false);
  fireEvent(screen.getByTestId('video-player'), 'error');
  act(() => changeAppState(false));
  connect(true);
  expect(screen.queryByTestId('video-player')).toBeNull();
  act(() => changeAppState(true));
  expect(screen.getByTestId('video-player')).toBeOnTheScreen();
});

test('a failed video that has left the window does not play when it loads again', () => {
  open(
    <AnimatedScrollView testID="page">
      <VideoWrapper url="one.mp4" controls={false} />
    </AnimatedScrollView>,
  );
  fireEvent(screen.getByTestId('video-player'), 'error');
  jest
    .mocked(View.prototype.measureInWindow)
    .mockImplementationOnce((tell) => tell(0, -301, 390, 300));
  fireEvent.scroll(screen.getByTestId('page'));
  act(() => changeAppState(false));
  act(() => changeAppState(true));
  expect(screen.getByTestId('video-player').props.paused).toBe(true);
});
