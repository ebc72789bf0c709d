import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { pause } from 'helpers/pause';
import { ScreenNames } from 'helpers/screens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../../stand-in/createStandIn';
import { DeviceSearchScreen } from '../../../devices/search/DeviceSearchScreen';
import { CreateProfileScreen } from '../create/CreateProfileScreen';
import { ProfilesHomeScreen } from '../home/ProfilesHomeScreen';
import { ManageDevicesScreen } from './ManageDevicesScreen';

const name = ScreenNames.CORV_MANAGE_DEVICES_MODAL;
const box = (name: string) => screen.findByRole('checkbox', { name });
const tick = async (name: string) => fireEvent.press(await box(name));
const save = () => screen.getByTestId('save-changes-button');

function open() {
  const app = renderHomeWifi(null, {
    routes: [{ name, component: ManageDevicesScreen }],
    opens: { name, params: { groupReference: 'profile-tobi', groupName: 'Tobi' } },
  });
  const ownerOf = (device: string) => findDevice(app.standIn, device).profile?.name;
  return { ...app, ownerOf, isOpen: () => app.navigation.getCurrentRoute()?.name === name };
}

test('moves a device from another profile only after confirmation', async () => {
  const { alerts, ownerOf, isOpen } = open();
  await tick('Amara’s phone');
  await tick('Tobi’s tablet');
  fireEvent.press(save());
  expect(alerts).toMatchObject([{ title: 'Move to Tobi?' }]);

  answerAlert('Move');
  await screen.findByText('Profile updated');
  expect([ownerOf('Amara’s phone'), ownerOf('Tobi’s tablet')]).toEqual(['Tobi', undefined]);
  expect(isOpen()).toBe(false);
});

test.each([
  [name, ManageDevicesScreen],
  [ScreenNames.CORV_CREATE_PROFILE_SCREEN, CreateProfileScreen],
])('%s lists a device that has joined since the last response', async (name, component) => {
  const standIn = createStandIn();
  const device = findDevice(standIn, 'Bedroom TV');
  device.isForgotten = true;
  const { navigation } = renderHomeWifi(<DeviceSearchScreen />, {
    standIn,
    routes: [{ name, component }],
  });
  await screen.findByText('Hall camera');
  device.isForgotten = false;
  act(() => navigation.navigate(name));
  await screen.findByText('Bedroom TV');
});

test('a failed request for new devices leaves the form open, and the next page refetches', async () => {
  const name = ScreenNames.CORV_CREATE_PROFILE_SCREEN;
  const { navigation, standIn } = renderHomeWifi(<ProfilesHomeScreen />, {
    routes: [{ name, component: CreateProfileScreen }],
  });
  await screen.findByText('Tobi');
  standIn.faults.set('gateway', { when: 'BroadbandHubWithWifiAmple', status: 500 });
  act(() => navigation.navigate(name));
  await tick('Bedroom TV');
  await act(() => pause(300));
  expect(await box('Bedroom TV')).toBeChecked();

  standIn.faults.clear();
  Object.assign(findDevice(standIn, 'Tobi’s tablet').profile ?? {}, { name: 'Tobias' });
  act(navigation.goBack);
  await screen.findByText('Tobias');
});

test('a row stays ticked while the list is collapsed, and a second press undoes the change', async () => {
  open();
  const list = within(await screen.findByTestId('show-assigned-devices'));
  fireEvent.press(list.getByText('Show all'));
  await tick('Kitchen tablet');
  fireEvent.press(list.getByText('Show less'));
  fireEvent.press(await list.findByText('Show all'));
  expect(await box('Kitchen tablet')).toBeChecked();
  expect(save()).toBeEnabled();

  await tick('Kitchen tablet');
  expect(save()).toBeDisabled();
});

test('if removing fails after adding, shows one alert and keeps only the removal to save', async () => {
  const { standIn, alerts, queryClient, ownerOf, isOpen } = open();
  await tick('Tobi’s tablet');
  await tick('Bedroom TV');
  standIn.faults.set('gateway', { when: 'RemoveDevicesFromProfile', status: 500 });
  fireEvent.press(save());

  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  expect([ownerOf('Bedroom TV'), ownerOf('Tobi’s tablet')]).toEqual(['Tobi', 'Tobi']);
  expect(await box('Tobi’s tablet')).not.toBeChecked();

  standIn.faults.set('gateway', { when: 'AddDeviceToProfile', status: 500 });
  await act(() => queryClient.invalidateQueries());
  await waitFor(() =>
    expect(screen.getAllByRole('checkbox')[0]).toHaveAccessibleName('Bedroom TV'),
  );
  fireEvent.press(save());
  await screen.findByText('Profile updated');
  expect(ownerOf('Tobi’s tablet')).toBeUndefined();
  expect(isOpen()).toBe(false);
});

test('removes devices even if the response to adding is lost', async () => {
  const { standIn, alerts, ownerOf } = open();
  await tick('Tobi’s tablet');
  await tick('Bedroom TV');
  standIn.faults.set('gateway', { when: 'AddDeviceToProfile', dropAnswer: true });
  fireEvent.press(save());

  await screen.findByText('Profile updated');
  expect([ownerOf('Bedroom TV'), ownerOf('Tobi’s tablet')]).toEqual(['Tobi', undefined]);
  expect(alerts).toEqual([]);
});

test.each(['cancel-button', 'close-modal-button'])(
  '%s asks for confirmation after a change',
  async (way) => {
    const { isOpen } = open();
    await tick('Bedroom TV');
    fireEvent.press(screen.getByTestId(way));
    expect(isOpen()).toBe(true);
    answerAlert('Leave');
    expect(isOpen()).toBe(false);
  },
);
