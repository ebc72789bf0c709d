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

test('a slide with a link is one button, and one without is none', () => {
  const ctaLink = 'https://www.orvo.example/watch';
  const { leftFor } = renderInApp(
    <HeroCarousel isLoading={false} slides={[{ ...slide, ctaLink, title: 'Cinema' }, slide]} />,
  );
  expect(screen.queryByRole('button', { name: 'Watch' })).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Film' }));
  expect(leftFor).toMatchObject([
    { name: ScreenNames.WEB_VIEW_MODAL, params: { url: ctaLink, title: 'Cinema' } },
  ]);
});

test('a video rests while its screen is covered, and a pause outlasts that', () => {
  const name = ScreenNames.WEB_VIEW_MODAL;
  const { navigation } = renderInApp(film, { routes: [{ name }] });
  const pause = () => fireEvent.press(screen.getByRole('button', { name: 'Pause' }));
  function leaveAndReturn() {
    act(() => navigation.navigate(name));
    expect(isPaused()).toBe(true);
    act(() => navigation.goBack());
  }

  // It has not loaded yet.
  pause();
  fireEvent(screen.getByTestId('video-player'), 'load');
  leaveAndReturn();
  expect(isPaused()).toBe(false);

  pause();
  leaveAndReturn();
  expect(isPaused()).toBe(true);
  expect(screen.getByRole('button', { name: 'Play' })).toBeOnTheScreen();
});

test('with reduced motion the poster takes the place of the video', () => {
  const { store } = renderInApp(film);
  act(() => void store.dispatch(setIsReduceMotionsEnabled(true)));
  expect(screen.queryByTestId('video-player')).toBeNull();
  expect(screen.getByTestId('hero-slide-body-image')).toBeOnTheScreen();
});
