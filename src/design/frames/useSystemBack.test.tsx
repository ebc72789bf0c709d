import { act, screen } from '@testing-library/react-native';
import { setIsReduceMotionsEnabled } from 'core/store/appStatusSlice';
import { RouteStack, toDestination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { swipe } from 'testing/swipe';
import { ModalWithHeader } from './ModalWithHeader';

const { HOME_SCREEN, MODAL_NAVIGATOR, WEB_VIEW_MODAL } = ScreenNames;

const goBackInPage = jest.fn();

const Home = () => null;
const WebPage = () => (
  <ModalWithHeader onGoBackHandle={goBackInPage}>
    <Text>page</Text>
  </ModalWithHeader>
);
const Flow = () => <RouteStack routes={[{ name: WEB_VIEW_MODAL, component: WebPage }]} />;
const routes = [
  { name: HOME_SCREEN, component: Home },
  { name: MODAL_NAVIGATOR, component: Flow, options: { presentation: 'modal' } as const },
];

afterEach(() => jest.useRealTimers());

test('with reduced motion, a swipe in a modal goes back in its web page, but only once', async () => {
  jest.useFakeTimers();
  const { navigation, store } = renderInApp(<RouteStack routes={routes} />);
  act(() => void store.dispatch(setIsReduceMotionsEnabled(true)));
  await act(async () => navigation.navigate(...toDestination(MODAL_NAVIGATOR)));
  await act(() => jest.advanceTimersByTimeAsync(2000));

  await swipe('right');
  expect(goBackInPage).toHaveBeenCalledTimes(1);
  expect(screen.getByText('page')).toBeOnTheScreen();
});
