import { act, fireEvent, screen } from '@testing-library/react-native';
import { toDestination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { copiedSecrets } from 'platform/clipboard/memory';
import { sharedTexts } from 'platform/shareSheet/memory';
import { Platform } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { isMasked } from 'testing/isMasked';
import { refetchAll } from 'testing/refetchAll';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../../stand-in/createStandIn';
import { DisplayWifiSettingsScreen } from './DisplayWifiSettingsScreen';

async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
}

async function open(arrange?: object) {
  const standIn = createStandIn();
  const home = standIn.personas.find('amara')?.home;
  Object.assign(home?.bands[0] ?? {}, arrange);
  renderHomeWifi(<DisplayWifiSettingsScreen />, { standIn });
  await screen.findByText('Share your WiFi');
}

test('the password can be copied while masked, and is hidden from recordings when revealed', async () => {
  await open();
  const password = () => screen.getByTestId('password-text-display');
  expect(password()).toHaveProp('secureTextEntry', true);
  await press('Copy Password');
  expect(copiedSecrets).toEqual(['Marmalade-Kite-47']);

  await press('Show Password');
  expect(password()).toHaveProp('secureTextEntry', false);
  expect(isMasked(password())).toBe(true);
  expect(screen.queryByTestId('help-connecting-devices')).toBeNull();
});

test('the next visit shows a name that was changed on another phone', async () => {
  const standIn = createStandIn();
  const name = ScreenNames.CORV_DISPLAY_WIFI_SETTINGS_SCREEN;
  const { navigation, queryClient } = renderHomeWifi(null, {
    standIn,
    routes: [{ name, component: DisplayWifiSettingsScreen }],
    opens: { name },
  });
  queryClient.setQueryDefaults(['WirelessConfigurations'], { staleTime: Infinity });
  await screen.findByDisplayValue('Okafor Home');
  Object.assign(standIn.personas.find('amara')?.home?.bands[0] ?? {}, { ssid: 'Okafor Towers' });

  act(() => navigation.resetRoot({ routes: [{ name: 'test.screen' }] }));
  act(() => navigation.navigate(name));
  await screen.findByDisplayValue('Okafor Towers');
});

test('escapes special characters in the QR code, but not in the message', async () => {
  await open({ ssid: 'A;B, "C"', password: 'back\\slash:1', securityLevel: 'WPA3' });
  await press('Share your WiFi');
  await screen.findByLabelText('QR code for joining your WiFi');
  await press('More ways to share');

  expect(screen.UNSAFE_getByType(QRCode).props.value).toBe(
    String.raw`WIFI:S:A\;B\, \"C\";T:WPA;P:back\\slash\:1;;`,
  );
  expect(sharedTexts).toEqual(['WiFi name - A;B, "C", Password: back\\slash:1']);
});

test.each([
  // The system's share sheet may be above it.
  ['ios', 'stays open'],
  ['android', 'is hidden'],
] as const)('on %s, the sheet %s when a link opens another screen', async (os, result) => {
  jest.replaceProperty(Platform, 'OS', os);
  const { DYNAMIC_ARTICLE } = ScreenNames;
  const { navigation } = renderHomeWifi(<DisplayWifiSettingsScreen />, {
    routes: [{ name: DYNAMIC_ARTICLE }],
  });
  await press('Share your WiFi');
  const code = 'QR code for joining your WiFi';
  await screen.findByLabelText(code);

  await act(async () => navigation.navigate(...toDestination(DYNAMIC_ARTICLE)));
  const isOpen = screen.queryByLabelText(code, { includeHiddenElements: true }) !== null;
  expect(isOpen).toBe(result === 'stays open');
});

test('the Wi-Fi cannot be shared without its name', async () => {
  await open({ ssid: '' });
  await press('Share your WiFi');
  expect(await screen.findByRole('button', { name: 'More ways to share' })).toBeDisabled();
  expect(screen.queryByLabelText('QR code for joining your WiFi')).toBeNull();
});

test('the password stays while the hub restarts', async () => {
  const standIn = createStandIn();
  const { queryClient } = renderHomeWifi(<DisplayWifiSettingsScreen />, { standIn });
  await screen.findByDisplayValue('Okafor Home');
  standIn.faults.set('gateway', { status: 500 });
  await refetchAll(queryClient);

  expect(screen.getByTestId('password-text-display')).toHaveDisplayValue('Marmalade-Kite-47');
});

test.each(['query BroadbandHub', 'query WirelessConfigurations'])(
  'a failed %s can be retried',
  async (when) => {
    const standIn = createStandIn();
    standIn.faults.set('gateway', { status: 500, when });
    renderHomeWifi(<DisplayWifiSettingsScreen />, { standIn });
    const retry = await screen.findByRole('button', { name: /try again/i });

    standIn.faults.clear();
    fireEvent.press(retry);
    await screen.findByDisplayValue('Okafor Home');
  },
);
