import { act } from '@testing-library/react-native';
import { RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import {
  type CorvNavigation,
  setScreenBehindFlow,
  useCorvNavigation,
  useReturnToHubScreen,
} from '.';

const { TAB_NAVIGATOR: tabs, MODAL_NAVIGATOR: modals, BROADBAND_NAVIGATOR: tab } = ScreenNames;
const { CORV_POD_NAVIGATOR: flow, CORV_POD_INTRO_MODAL: intro } = ScreenNames;
const { BROADBAND_HUB_SCREEN: hub, CORV_SCREEN_NAVIGATOR: pages } = ScreenNames;

let corv: CorvNavigation;

function Intro() {
  corv = useCorvNavigation();
  useReturnToHubScreen();
  return null;
}

const Tabs = () => null;
const Flow = () => <RouteStack routes={[{ name: intro, component: Intro }]} />;
const Modals = () => <RouteStack routes={[{ name: flow, component: Flow }]} />;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['returns to the hub by default', undefined, hub],
  ['keeps a screen that was chosen within the first second', pages, pages],
])('a flow that was opened from a link %s', (_, chosen, screen) => {
  const { navigation } = renderInApp(null, {
    routes: [
      { name: tabs, component: Tabs },
      { name: modals, component: Modals },
    ],
    opens: { name: tabs },
  });
  act(() => navigation.navigate(modals));
  if (chosen) act(() => setScreenBehindFlow(corv, { screen: chosen }));
  act(() => void jest.advanceTimersByTime(1000));
  const behind = navigation.getRootState()?.routes.find(({ name }) => name === tabs);
  expect(behind?.params).toMatchObject({ screen: tab, params: { screen } });
});
