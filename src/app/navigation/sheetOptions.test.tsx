import { act, screen } from '@testing-library/react-native';
import { setIsReduceMotionsEnabled } from 'core/store/appStatusSlice';
import { RouteStack, toDestination } from 'design/navigation';
import { ownAnimation } from 'design/navigation/ownAnimation';
import { ScreenNames } from 'helpers/screens';
import { PanGestureHandler } from 'react-native-gesture-handler';
import { renderInApp } from 'testing/renderInApp';
import { sheetOptions } from './sheetOptions';

const { HOME_SCREEN, DYNAMIC_ARTICLE, SIM_MENU_MODAL } = ScreenNames;

const Empty = () => null;
const routes = [
  { name: HOME_SCREEN, component: Empty },
  { name: DYNAMIC_ARTICLE, component: Empty },
  { name: SIM_MENU_MODAL, component: Empty, options: sheetOptions },
];

test.each([
  [DYNAMIC_ARTICLE, false, true],
  [DYNAMIC_ARTICLE, true, true],
  [SIM_MENU_MODAL, false, false],
  [SIM_MENU_MODAL, true, false],
])('on iPhones, %s with reduced motion %s: a swipe goes back %s', async (...row) => {
  const [name, isMotionReduced, canSwipe] = row;
  const { navigation, store } = renderInApp(<RouteStack routes={routes} />);
  act(() => void store.dispatch(setIsReduceMotionsEnabled(isMotionReduced)));
  await act(async () => navigation.navigate(...toDestination(name)));
  expect(screen.UNSAFE_getAllByType(PanGestureHandler).at(-1)?.props.enabled).toBe(canSwipe);
});

test('on iPhones, a sheet above another sheet has no swipe back either', async () => {
  const sheets = <RouteStack routes={routes} screenOptions={ownAnimation} />;
  const { navigation, store } = renderInApp(sheets);
  act(() => void store.dispatch(setIsReduceMotionsEnabled(true)));
  await act(async () => navigation.navigate(...toDestination(DYNAMIC_ARTICLE)));
  expect(screen.UNSAFE_getAllByType(PanGestureHandler).at(-1)?.props.enabled).toBe(false);
});
