import { act } from '@testing-library/react-native';
import { setIsReduceMotionsEnabled } from 'core/store/appStatusSlice';
import { RouteStack, toDestination } from 'design/navigation';
import { ownAnimation } from 'design/navigation/ownAnimation';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { swipe } from 'testing/swipe';
import { sheetOptions } from './sheetOptions';

const { HOME_SCREEN, DYNAMIC_ARTICLE, SIM_MENU_MODAL } = ScreenNames;

const Empty = () => null;
const routes = [
  { name: HOME_SCREEN, component: Empty },
  { name: DYNAMIC_ARTICLE, component: Empty },
  { name: SIM_MENU_MODAL, component: Empty, options: sheetOptions },
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['closes a page', DYNAMIC_ARTICLE, false, {}, HOME_SCREEN],
  ['closes a page with reduced motion', DYNAMIC_ARTICLE, true, {}, HOME_SCREEN],
  ['keeps a sheet open', SIM_MENU_MODAL, false, {}, SIM_MENU_MODAL],
  ['keeps a sheet open with reduced motion', SIM_MENU_MODAL, true, {}, SIM_MENU_MODAL],
  ['keeps a sheet above another sheet open', DYNAMIC_ARTICLE, true, ownAnimation, DYNAMIC_ARTICLE],
] as const)('on iPhones, a swipe to the right %s', async (...row) => {
  const [, name, isMotionReduced, screenOptions, expected] = row;
  const { navigation, store } = renderInApp(
    <RouteStack routes={routes} screenOptions={screenOptions} />,
  );
  act(() => void store.dispatch(setIsReduceMotionsEnabled(isMotionReduced)));
  await act(async () => navigation.navigate(...toDestination(name)));
  await act(() => jest.advanceTimersByTimeAsync(2000));

  await swipe('right');
  expect(navigation.getCurrentRoute()?.name).toBe(expected);
});
