import { act, screen } from '@testing-library/react-native';
import { setIsReduceMotionsEnabled } from 'core/store/appStatusSlice';
import { type Route, RouteStack, toDestination } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { Text } from 'react-native';
import { PanGestureHandler, State } from 'react-native-gesture-handler';
import { renderInApp } from 'testing/renderInApp';
import { ModalWithHeader } from './ModalWithHeader';

const { HOME_SCREEN, MODAL_NAVIGATOR, WEB_VIEW_MODAL, DYNAMIC_ARTICLE } = ScreenNames;

const goBackInPage = jest.fn();

const Home = () => <Text>home</Text>;
const First = () => <ModalWithHeader isFirstScreen>{<Text>first</Text>}</ModalWithHeader>;
const Second = () => <ModalWithHeader>{<Text>second</Text>}</ModalWithHeader>;
const WebPage = () => (
  <ModalWithHeader onGoBackHandle={goBackInPage}>{<Text>page</Text>}</ModalWithHeader>
);

const pages: Route[] = [
  { name: HOME_SCREEN, component: First },
  { name: DYNAMIC_ARTICLE, component: Second, options: slideFromRight },
];
const Flow = () => <RouteStack routes={pages} />;
const WebFlow = () => <RouteStack routes={[{ name: WEB_VIEW_MODAL, component: WebPage }]} />;
const asModal = { presentation: 'modal' } as const;
const stack: Route[] = [
  { name: HOME_SCREEN, component: Home },
  { name: MODAL_NAVIGATOR, component: Flow, options: asModal },
  { name: WEB_VIEW_MODAL, component: WebPage, options: asModal },
];

const flick = { translationX: 300, translationY: 600, velocityX: 900, velocityY: 900 };

/** Moves a finger over the screen. The topmost stack that listens to this direction reacts. */
async function swipe(direction: 'down' | 'right') {
  const axis = direction === 'down' ? 'activeOffsetY' : 'activeOffsetX';
  const card = screen
    .UNSAFE_getAllByType(PanGestureHandler)
    .findLast(({ props }) => props.enabled && props[axis]);
  for (const state of [State.ACTIVE, State.END])
    act(() => card?.props.onHandlerStateChange({ nativeEvent: { ...flick, state } }));
  await act(() => jest.advanceTimersByTimeAsync(2000));
}

beforeEach(() => {
  jest.useFakeTimers();
  goBackInPage.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['down', 'closes a sheet, also on its second page', [MODAL_NAVIGATOR, DYNAMIC_ARTICLE], 'home'],
  ['down', 'closes a sheet whose arrow leads to the last web page', [WEB_VIEW_MODAL], 'home'],
  ['right', 'goes back one page in a sheet', [MODAL_NAVIGATOR, DYNAMIC_ARTICLE], 'first'],
] as const)('on an iPhone, a swipe %s %s', async (direction, _, path, place) => {
  const { navigation } = renderInApp(<RouteStack routes={stack} />);
  for (const name of path) {
    await act(async () => navigation.navigate(...toDestination(name)));
    await act(() => jest.advanceTimersByTimeAsync(2000));
  }

  await swipe(direction);
  expect(screen.getByText(place)).toBeOnTheScreen();
  expect(goBackInPage).not.toHaveBeenCalled();
});

test('with reduced motion, a swipe in a modal goes back in its web page, but only once', async () => {
  const routes = [
    { name: HOME_SCREEN, component: Home },
    { name: MODAL_NAVIGATOR, component: WebFlow, options: asModal },
  ];
  const { navigation, store } = renderInApp(<RouteStack routes={routes} />);
  act(() => void store.dispatch(setIsReduceMotionsEnabled(true)));
  await act(async () => navigation.navigate(...toDestination(MODAL_NAVIGATOR)));
  await act(() => jest.advanceTimersByTimeAsync(2000));

  await swipe('right');
  expect(goBackInPage).toHaveBeenCalledTimes(1);
  expect(screen.getByText('page')).toBeOnTheScreen();
});
