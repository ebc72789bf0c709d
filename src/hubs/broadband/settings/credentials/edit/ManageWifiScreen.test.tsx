import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { Platform } from 'react-native';
import { answerAlert } from 'testing/answerAlert';
import { isMasked } from 'testing/isMasked';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../../stand-in/createStandIn';
import { ManageWifiScreen } from './ManageWifiScreen';

const name = ScreenNames.CORV_MANAGE_WIFI_SCREEN;
const networkError = 'A network error has occurred';
const saveButton = () => screen.getByTestId('apply-manage-wifi-button');
const field = (of: string) => screen.getByTestId(`${of}-text-input-entry-field`);
const type = (of: string, text: string) => act(async () => fireEvent.changeText(field(of), text));

async function open(standIn = createStandIn()) {
  const trackPress = jest.fn();
  const app = renderHomeWifi(null, {
    as: 'niamh',
    standIn,
    routes: [{ name, component: ManageWifiScreen }],
    opens: { name },
    spies: { trackPress },
  });
  await screen.findByText('Save changes');
  return {
    ...app,
    trackPress,
    bands: () => standIn.personas.find('niamh')?.home?.bands ?? [],
    isOpen: () => app.navigation.getCurrentRoute()?.name === name,
  };
}

async function saveAs(ssid: string) {
  await type('ssid', ssid);
  await type('password', 'Harp-and-Heron-9');
  fireEvent.press(saveButton());
  answerAlert('Continue');
}

test('gives every band the new name and password, and changes nothing else', async () => {
  const { bands, isOpen, store, trackPress } = await open();
  const before = bands();
  expect(before).toHaveLength(3);
  await saveAs('Cois Farraige');

  await screen.findByText('Changes saved successfully');
  expect(bands()).toEqual(
    before.map((band) => ({ ...band, ssid: 'Cois Farraige', password: 'Harp-and-Heron-9' })),
  );
  expect(isOpen()).toBe(false);
  expect(store.getState().corvane.userInteractions.changedWifiDetails).toBe(true);
  expect(trackPress).toHaveBeenCalledWith('save-wifi-setting-changes-dialog', 'continue');
  expect(trackPress).toHaveBeenLastCalledWith('change-wifi-settings', 'success');
});

test('saving a new name keeps all changes from another phone since the settings were loaded', async () => {
  const { bands } = await open();
  const elsewhere = { password: 'Plum-Lantern-82', securityLevel: 'WPA3', isEnabled: false };
  for (const band of bands()) Object.assign(band, elsewhere);
  await type('ssid', 'Cois Farraige');
  fireEvent.press(saveButton());
  answerAlert('Continue');

  await screen.findByText('Changes saved successfully');
  expect(bands()).toMatchObject(bands().map(() => ({ ...elsewhere, ssid: 'Cois Farraige' })));
});

test('saves nothing if the customer cancels or opens the help', async () => {
  const { unhandledActions, bands } = await open();
  await type('ssid', 'Cois Farraige');
  fireEvent.press(saveButton());
  answerAlert('Cancel');
  answerAlert('Learn more');

  expect(unhandledActions).toMatchObject([
    { params: { url: expect.stringMatching(/find-and-change-your-wireless-password$/) } },
  ]);
  expect(saveButton()).toHaveTextContent('Save changes');
  expect(bands()[0]?.ssid).toBe('Teach Niamh');
});

test('a new name cannot be saved while the stored password is invalid', async () => {
  const standIn = createStandIn();
  for (const band of standIn.personas.find('niamh')?.home?.bands ?? []) band.password = 'a b c d e';
  await open(standIn);
  expect(screen.queryByText('Spaces are not allowed')).toBeNull();

  await type('ssid', 'Cois Farraige');
  expect(screen.getByText('Spaces are not allowed')).toBeOnTheScreen();
  expect(saveButton()).toBeDisabled();
});

test.each(['cancel-manage-wifi-button', 'close-modal-button'])(
  '%s asks for confirmation only if there are changes',
  async (button) => {
    const { alerts, isOpen } = await open();
    await type('ssid', 'Cois Farraige');
    fireEvent.press(screen.getByTestId(button));
    answerAlert('No');
    expect(isOpen()).toBe(true);

    await type('ssid', 'Teach Niamh');
    expect(saveButton()).toBeDisabled();
    fireEvent.press(screen.getByTestId(button));
    expect([alerts.length, isOpen()]).toEqual([1, false]);
  },
);

test('a change that is rejected can be retried', async () => {
  const { standIn, store, alerts, queryClient, isOpen } = await open();
  const fault = { status: 200, body: { errors: [{}] } };
  standIn.faults.set('gateway', { ...fault, when: 'EditWiFiSsidPassword' });
  await saveAs('Cois Farraige');

  await waitFor(() => expect(alerts.at(-1)?.title).toBe(networkError));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  answerAlert('Cancel');
  await waitFor(() => expect(saveButton()).toBeEnabled());
  expect(field('ssid')).toHaveDisplayValue('Cois Farraige');
  expect([alerts.length, isOpen()]).toEqual([2, true]);
  expect(store.getState().corvane.userInteractions.changedWifiDetails).toBe(false);
});

test('a change that disconnects the phone is reported as saved once the phone is back', async () => {
  const { standIn, store, alerts, isOpen } = await open();
  const lost = { when: 'EditWiFiSsidPassword', delay: 1000, dropAnswer: true, times: 1 };
  standIn.faults.set('gateway', lost);
  await saveAs('Cois Farraige');
  await waitFor(() => expect(standIn.faults.list()).toEqual({}));
  standIn.faults.set('gateway', { drop: true });
  act(() => onlineManager.setOnline(false));
  await screen.findByText(/^We’re checking/);
  fireEvent.press(screen.getByTestId('close-modal-button'));
  expect(alerts.at(-1)?.title).toBe('Leave this page?');

  standIn.faults.clear();
  act(() => onlineManager.setOnline(true));
  await screen.findByText('Changes saved successfully', {}, { timeout: 5000 });
  expect(isOpen()).toBe(false);
  // Other devices need the new password even if the response was lost.
  expect(store.getState().corvane.userInteractions.changedWifiDetails).toBe(true);
});

test('a save that fails because the settings never loaded keeps the form and can be retried', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { status: 500, when: 'query WirelessConfigurations', times: 2 });
  const { alerts, queryClient } = await open(standIn);
  expect(field('ssid')).toHaveDisplayValue('');
  await saveAs('Cois Farraige');

  await waitFor(() => expect(alerts.at(-1)?.title).toBe(networkError));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  answerAlert('Cancel');
  expect(field('ssid')).toHaveDisplayValue('Cois Farraige');
  await waitFor(() => expect(saveButton()).toBeEnabled());
  fireEvent.press(saveButton());
  answerAlert('Continue');
  await screen.findByText('Changes saved successfully');
});

test('session recordings show neither the name nor the password', async () => {
  await open();
  expect([field('ssid'), field('password')].map(isMasked)).toEqual([true, true]);
});

test.each(['ssid', 'password'])('%s: types and pastes straight quotation marks', async (of) => {
  await open();
  expect(field(of).props.keyboardType).toBe('ascii-capable');
  await type(of, 'Mum’s-“den”');
  expect(field(of)).toHaveDisplayValue('Mum\'s-"den"');
  expect(saveButton()).toBeEnabled();
});

test('Android neither suggests words for the name nor offers to save the password as the account’s', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await open();
  expect(field('ssid').props.keyboardType).toBe('visible-password');
  expect(field('ssid').props.secureTextEntry).toBeUndefined();
  expect(field('password').props.importantForAutofill).toBe('no');
});
