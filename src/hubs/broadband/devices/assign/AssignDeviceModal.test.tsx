import { fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { AssignDeviceModal } from './AssignDeviceModal';

const modal = ScreenNames.CORV_ASSIGN_DEVICE_MODAL;

async function open(name: string) {
  const standIn = createStandIn();
  const device = findDevice(standIn, name);
  const app = renderHomeWifi(null, {
    standIn,
    routes: [{ name: modal, component: AssignDeviceModal }],
    opens: { name: modal, params: { device: { reference: device.reference } } },
  });
  await screen.findByText('Maya');
  return { ...app, device, isOpen: () => app.navigation.getCurrentRoute()?.name === modal };
}

test.each([
  ['Kitchen tablet', 'Maya', 'Maya'],
  ['Work laptop', 'Tobi', 'Tobi'],
  ['Work laptop', 'Unassigned', undefined],
])('moves the device "%s" to "%s"', async (name, choice, owner) => {
  const { device, isOpen } = await open(name);
  fireEvent.press(screen.getByText(choice));
  fireEvent.press(screen.getByText('Save'));

  await screen.findByText('Device updated successfully');
  expect([device.profile?.name, isOpen()]).toEqual([owner, false]);
});

test('unassigns a device even if another phone has moved it since', async () => {
  const { standIn, device } = await open('Work laptop');
  device.profile = findDevice(standIn, 'Tobi’s tablet').profile;
  fireEvent.press(screen.getByText('Unassigned'));
  fireEvent.press(screen.getByText('Save'));

  await screen.findByText('Device updated successfully');
  expect(device.profile).toBeUndefined();
});

test('lists paused profiles first, and asks before leaving only if the choice has changed', async () => {
  const { alerts, isOpen } = await open('Work laptop');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Amara');
  expect(screen.getByTestId('radio-list')).toHaveTextContent('UnassignedTobiMayaAmara');

  fireEvent.press(screen.getByText('Tobi'));
  fireEvent.press(screen.getByText('Cancel'));
  expect(alerts).toMatchObject([{ title: 'Leave without saving?' }]);

  fireEvent.press(screen.getByText('Amara'));
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  fireEvent.press(screen.getByText('Cancel'));
  expect([alerts.length, isOpen()]).toEqual([1, false]);
});
