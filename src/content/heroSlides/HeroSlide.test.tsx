import { act, fireEvent, screen } from '@testing-library/react-native';
import { setIsReduceMotionsEnabled } from 'core/store/appStatusSlice';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { HeroCarousel } from './HeroCarousel';
import { HeroSlide } from './HeroSlide';

const slide = { heading: 'Film night', body: 'Soon', ctaText: 'Watch', accessibilityLabel: 'Film' };
const film = <HeroSlide {...slide} videoUrl="/film.mp4" posterImage={{ source: { uri: '/p' } }} />;
const isPaused = () =>
  screen.getByTestId('video-player', { includeHiddenElements: true }).props.paused;

test('a slide is one button if it has a link, and no button otherwise', () => {
  const ctaLink = 'https://www.orvo.example/watch';
  const { unhandledActions } = renderInApp(
    <HeroCarousel isLoading={false} slides={[{ ...slide, ctaLink, title: 'Cinema' }, slide]} />,
  );
  expect(screen.queryByRole('button', { name: 'Watch' })).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Film' }));
  expect(unhandledActions).toMatchObject([
    { name: ScreenNames.WEB_VIEW_MODAL, params: { url: ctaLink, title: 'Cinema' } },
  ]);
});

test('a video pauses while its screen is covered, and stays paused afterwards if the customer had paused it', () => {
  const name = ScreenNames.WEB_VIEW_MODAL;
  const { navigation } = renderInApp(film, { routes: [{ name }] });
  const pause = () => fireEvent.press(screen.getByRole('button', { name: 'Pause' }));
  function leaveAndReturn() {
    act(() => navigation.navigate(name));
    expect(isPaused()).toBe(true);
    act(() => navigation.goBack());
  }

  // This press is ignored, because the video has not loaded yet.
  pause();
  fireEvent(screen.getByTestId('video-player'), 'load');
  leaveAndReturn();
  expect(isPaused()).toBe(false);

  pause();
  leaveAndReturn();
  expect(isPaused()).toBe(true);
  expect(screen.getByRole('button', { name: 'Play' })).toBeOnTheScreen();
});

test('shows the poster instead of the video if the customer prefers reduced motion', () => {
  const { store } = renderInApp(film);
  act(() => void store.dispatch(setIsReduceMotionsEnabled(true)));
  expect(screen.queryByTestId('video-player')).toBeNull();
  expect(screen.getByTestId('hero-slide-body-image')).toBeOnTheScreen();
});
