import { act, fireEvent, screen } from '@testing-library/react-native';
import { type Route, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { PodSuccessScreen } from './PodSuccessScreen';

const { TAB_NAVIGATOR: tabs, MODAL_NAVIGATOR: modals } = ScreenNames;
const { CORV_DEVICES_HOME_SCREEN: devices, CORV_PROFILES_SCREEN: profiles } = ScreenNames;

type Screens = readonly [Route['name'], Route['component']?][];

const toRoutes = (screens: Screens): Route[] =>
  screens.map(([name, component = () => null]) => ({ name, component }));

const stackOf =
  (...screens: Screens) =>
  () => <RouteStack routes={toRoutes(screens)} />;

test('the devices are behind the page each time that a pod has been set up', async () => {
  const pages = stackOf([devices], [profiles]);
  const hub = stackOf(
    [ScreenNames.BROADBAND_HUB_SCREEN],
    [ScreenNames.CORV_SCREEN_NAVIGATOR, pages],
  );
  const flow = stackOf([ScreenNames.CORV_POD_SUCCESS_MODAL, PodSuccessScreen]);
  const { navigation } = renderInApp(null, {
    routes: toRoutes([
      [tabs, stackOf([ScreenNames.BROADBAND_NAVIGATOR, hub])],
      [modals, stackOf([ScreenNames.CORV_POD_NAVIGATOR, flow])],
    ]),
    opens: { name: tabs },
  });
  for (const _ of ['one pod', 'another pod']) {
    act(() => navigation.navigate(modals));
    fireEvent.press(await screen.findByRole('button', { name: 'Finish' }));
    expect(navigation.getCurrentRoute()?.name).toBe(devices);
    act(() => navigation.navigate(profiles));
    expect(navigation.getCurrentRoute()?.name).toBe(profiles);
  }
});
