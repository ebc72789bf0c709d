import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { answerAlert } from 'testing/answerAlert';
import { pickInDropdown } from 'testing/openDropdown';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { WifiSecurityModal } from './WifiSecurityModal';

const name = ScreenNames.CORV_WIFI_SECURITY;
const button = (name: string) => screen.getByRole('button', { name });

function show(as: string, standIn = createStandIn()) {
  const trackPress = jest.fn();
  const app = renderHomeWifi(null, {
    as,
    standIn,
    routes: [{ name, component: WifiSecurityModal }],
    opens: { name },
    spies: { trackPress },
  });
  const bands = () => standIn.personas.find(as)?.home?.bands ?? [];
  return {
    ...app,
    trackPress,
    bands,
    levels: () => bands().map((band) => band.securityLevel),
    isOpen: () => app.navigation.getCurrentRoute()?.name === name,
  };
}

async function open(as: string) {
  const app = show(as);
  await screen.findByText('Save');
  return app;
}

test('WPA2 and WPA3 need confirmation, and the 6 GHz band does not change', async () => {
  const { alerts, levels, trackPress, isOpen } = await open('niamh');
  pickInDropdown('WPA3');
  fireEvent.press(button('Save'));
  answerAlert('Not now');
  expect(levels()).toEqual(['WPA2', 'WPA2', 'WPA3']);

  fireEvent.press(button('Save'));
  answerAlert('Use WPA3');
  await waitFor(() => expect(trackPress).toHaveBeenCalledWith('wifi-security-level-WPA3'));
  expect(trackPress).toHaveBeenCalledWith('confirm-security-level-WPA3', 'continue');
  expect(levels()).toEqual(['WPA3', 'WPA3', 'WPA3']);
  expect(await screen.findByRole('button', { name: 'Save' })).toBeDisabled();

  pickInDropdown('WPA2');
  fireEvent.press(button('Save'));
  answerAlert('Use WPA2');
  await screen.findByRole('button', { name: 'Save', disabled: true });
  expect(levels()).toEqual(['WPA2', 'WPA2', 'WPA3']);

  fireEvent.press(button('Cancel'));
  expect([alerts.length, isOpen()]).toEqual([3, false]);
});

test('WPA3-T is saved without confirmation, and stays selected if saving fails', async () => {
  const { standIn, alerts, levels, trackPress } = await open('amara');
  standIn.faults.set('gateway', { status: 500, when: 'UpdateSecurityLevel', times: 1 });
  pickInDropdown('WPA3-T');
  fireEvent.press(button('Save'));
  expect(alerts).toEqual([]);
  await waitFor(() => expect(alerts).toHaveLength(1));
  expect(trackPress).toHaveBeenLastCalledWith('update-wifi-security-level', 'error');

  fireEvent.press(await screen.findByRole('button', { name: 'Save' }));
  await screen.findByText('Changes made successfully');
  expect(levels()).toEqual(['WPA3_T', 'WPA3_T']);
});

test('saving a new level keeps all changes from another phone since the settings were loaded', async () => {
  const { bands } = await open('amara');
  const elsewhere = { ssid: 'Okafor Towers', password: 'Plum-Lantern-82', isEnabled: false };
  for (const band of bands()) Object.assign(band, elsewhere);
  pickInDropdown('WPA3-T');
  fireEvent.press(button('Save'));

  await screen.findByText('Changes made successfully');
  expect(bands()).toMatchObject(bands().map(() => ({ ...elsewhere, securityLevel: 'WPA3_T' })));
});

test('a saved level counts as saved even if later requests fail', async () => {
  const { alerts, isOpen, standIn, trackPress } = await open('amara');
  trackPress.mockImplementation((_, element) => {
    if (element === 'success') standIn.faults.set('gateway', { status: 500 });
  });
  pickInDropdown('WPA3-T');
  fireEvent.press(button('Save'));
  await screen.findByText('Changes made successfully');

  fireEvent.press(await screen.findByRole('button', { name: 'Cancel' }));
  expect([alerts, isOpen()]).toEqual([[], false]);
});

test('with a level that is no longer offered, Save does nothing and leaving needs confirmation', async () => {
  const { alerts, isOpen } = await open('carys');
  expect(button('Save')).toBeEnabled();
  fireEvent.press(button('Save'));
  fireEvent.press(button('Cancel'));
  expect(alerts.map(({ title }) => title)).toEqual(['Leave without saving?']);

  answerAlert('Leave');
  expect(isOpen()).toBe(false);
});

test('offers a retry if the hub’s levels fail to load', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { status: 500, when: 'query WirelessConfigurations', times: 1 });
  show('amara', standIn);
  fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  await screen.findByText('WPA2');
});
