import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { BackHandler, type HardwareBackPressEvent, Platform } from 'react-native';
import { backPress } from 'testing/backPress';
import { allowSite, playWebPage } from 'testing/playWebPage';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { AdvancedWifiSettingScreen } from './AdvancedWifiSettingScreen';
import { DisableWifi } from './DisableWifi';

afterEach(() => jest.restoreAllMocks());

test('each card opens its screen, and a card that is missing from the content is left out', async () => {
  const standIn = createStandIn();
  standIn.content.withdraw('DMZCta');
  const { unhandledActions } = renderHomeWifi(<AdvancedWifiSettingScreen />, { standIn });
  for (const card of await screen.findAllByRole('button', { name: /forwarding|DMZ|off|level/ })) {
    fireEvent.press(card);
  }
  expect(unhandledActions).toMatchObject([
    { name: ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN },
    { name: ScreenNames.CORV_DISABLE_WIFI_SCREEN },
    { name: ScreenNames.CORV_WIFI_SECURITY },
  ]);
});

test('Android’s back button does nothing on the page that turns the Wi-Fi off, also after another screen has covered it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const handlers = new Set<(event: HardwareBackPressEvent) => unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler);
    return { remove: () => handlers.delete(handler) };
  });
  allowSite();
  const name = ScreenNames.CORV_DISABLE_WIFI_SCREEN;
  const cover = ScreenNames.WEB_VIEW_MODAL;
  const { navigation } = renderHomeWifi(null, {
    routes: [{ name, component: DisableWifi }, { name: cover }],
    opens: { name },
  });
  const { getFrame } = await playWebPage();
  expect(getFrame().uri).toContain('/broadband/wifi-switch');

  // Android calls the newest handler first.
  const press = () =>
    act(async () => [...handlers].reverse().some((handler) => handler(backPress)));
  await press();
  expect(navigation.getCurrentRoute()?.name).toBe(name);

  await act(async () => navigation.navigate(cover));
  expect(navigation.getCurrentRoute()?.name).toBe(cover);
  await act(async () => navigation.goBack());
  await press();
  expect(navigation.getCurrentRoute()?.name).toBe(name);
});
