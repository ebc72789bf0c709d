import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { refetchAll } from 'testing/refetchAll';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { PortForwardingIntro } from '../../settings/portForwarding/PortForwardingIntro';
import { DeviceRenameModal } from './DeviceRenameModal';

const modal = ScreenNames.CORV_DEVICE_RENAME_MODAL;
const field = () => screen.getByTestId('outlined-text-input-entry-field');
const save = () => screen.getByRole('button', { name: 'Save' });

async function open() {
  const standIn = createStandIn();
  const device = findDevice(standIn, 'Maya’s phone');
  const app = renderHomeWifi(null, {
    standIn,
    routes: [{ name: modal, component: DeviceRenameModal }],
    opens: { name: modal, params: { reference: device.reference } },
  });
  await screen.findByDisplayValue('Maya’s phone');
  return { ...app, device, isOpen: () => app.navigation.getCurrentRoute()?.name === modal };
}

test('validates the name as the customer types', async () => {
  await open();
  const tooLong = 'Your device name cannot be more than 30 characters';
  const taken = 'This name is used by another device. We recommend using a unique name.';

  for (const expected of [
    { name: 'x'.repeat(31), message: tooLong, canSave: false },
    { name: `${'x'.repeat(30)} `, canSave: true },
    { name: ' Printer', message: taken, canSave: true },
    { name: 'printer', canSave: true },
    { name: 'Aunt Zoë’s phone', message: taken, canSave: true },
    // This name is taken by a device that is connected through a pod.
    { name: 'Study computer', canSave: true },
    { name: '', canSave: false },
    { name: '  ', canSave: false },
    { name: 'Maya’s phone', canSave: false },
  ]) {
    const { name } = expected;
    await act(async () => fireEvent.changeText(field(), name));
    const message = [tooLong, taken].find((text) => screen.queryByText(text));
    const canSave = !save().props.accessibilityState.disabled;
    expect({ name, message, canSave }).toEqual(expected);
  }
});

test('keeps the typed name when saving and refetching fail, and then saves it', async () => {
  const { standIn, alerts, queryClient, device, isOpen } = await open();
  fireEvent.changeText(field(), 'Pocket');

  standIn.faults.set('gateway', { status: 500 });
  fireEvent.press(save());
  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  await act(() => queryClient.invalidateQueries({ queryKey: ['BroadbandHubWithWifiAmple'] }));
  standIn.faults.clear();
  fireEvent.press(await screen.findByTestId('error-screen-button'));

  await screen.findByDisplayValue('Pocket');
  fireEvent.press(save());
  await screen.findByText('Device updated');
  expect([device.name, isOpen()]).toEqual(['Pocket', false]);
});

test('keeps the typed name when another phone renames the device', async () => {
  const { device, queryClient } = await open();
  fireEvent.changeText(field(), 'Pocket');
  device.name = 'Maya’s old phone';
  await refetchAll(queryClient);
  expect(field()).toHaveDisplayValue('Pocket');

  fireEvent.changeText(field(), 'Maya’s old phone');
  expect(save()).toBeDisabled();
});

test('asks before discarding a changed name', async () => {
  const { alerts, isOpen } = await open();
  fireEvent.changeText(field(), 'Pocket');

  fireEvent.press(screen.getByTestId('close-modal-button'));
  answerAlert('Keep editing');
  expect(isOpen()).toBe(true);
  fireEvent.press(screen.getByText('Cancel'));
  answerAlert('Leave');
  expect([alerts.length, isOpen()]).toEqual([2, false]);
});

test('port forwarding shows the new name at once', async () => {
  const standIn = createStandIn();
  const { reference } = findDevice(standIn, 'Games console');
  const { navigation, queryClient } = renderHomeWifi(<PortForwardingIntro />, {
    standIn,
    routes: [{ name: modal, component: DeviceRenameModal }],
  });
  // As in the app, responses stay fresh for a few minutes.
  queryClient.setQueryDefaults(['PortForwardingRules'], { staleTime: 5 * 60_000 });
  await screen.findByText('Games console');

  act(() => navigation.dispatch(CommonActions.navigate(modal, { reference })));
  await screen.findByDisplayValue('Games console');
  fireEvent.changeText(field(), 'Den console');
  fireEvent.press(save());
  await screen.findByText('Device updated');
  expect(await screen.findByText('Den console')).toBeOnTheScreen();
});
