import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import type { Device } from '../../../../../stand-in/homeWifi/home';
import { ProfileDetailScreen } from '../../controls/profiles/details/ProfileDetailScreen';
import { DevicesHomeScreen } from '../home/DevicesHomeScreen';
import { DeviceDetailScreen } from './DeviceDetailScreen';

const page = ScreenNames.CORV_DEVICE_DETAIL_SCREEN;

const allDevices = (_: Device) => <DevicesHomeScreen />;

async function open(name: string, as = 'amara', renderPageBeneath = allDevices) {
  const standIn = createStandIn();
  const device = findDevice(standIn, name, as);
  const trackPress = jest.fn();
  const app = renderHomeWifi(renderPageBeneath(device), {
    standIn,
    as,
    routes: [
      { name: page, component: DeviceDetailScreen },
      { name: ScreenNames.CORV_DEVICES_HOME_SCREEN },
    ],
    opens: { name: page, params: { reference: device.reference } },
    spies: { trackPress },
  });
  await screen.findByText('About this device');
  return { ...app, device, trackPress };
}

const controls = [
  'Remove this device',
  'Pause this device',
  'Wake up',
  'Prioritise this device',
  'Manage priority',
  'Manage this device’s profile',
  /Do more with WiFi Ample/,
];
const [remove, pause, wake, prioritise, managePriority, assign, offer] = controls;

afterEach(() => onlineManager.setOnline(true));

test.each([
  ['Kitchen tablet', 'amara', [pause, assign], /^Work laptop has priority/],
  ['Work laptop', 'amara', [pause, managePriority, assign], /^Prioritised until/],
  ['Tobi’s handheld', 'amara', [remove, wake, assign], /^Tobi’s handheld is offline/],
  ['Maya’s phone', 'amara', [assign], /^Work laptop has priority/],
  ['Niamh’s phone', 'niamh', [pause, prioritise, assign], /^Not in a profile yet/],
  ['Laptop', 'carys', [remove, offer], /^Last connected/],
])('the page of %s has the right buttons', async (name, as, offered, text) => {
  await open(name, as);
  expect(controls.filter((name) => screen.queryByRole('button', { name }))).toEqual(offered);
  expect(screen.getByText(text)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('About this device'));
  expect(screen.getByText('MAC Address')).toBeOnTheScreen();
});

test('wakes a device after confirmation, and the button spins until the page is up to date', async () => {
  const { standIn, trackPress } = await open('Living room TV');
  standIn.faults.set('gateway', { when: 'query BroadbandHub', delay: 1000 });
  fireEvent.press(screen.getByText('Wake up'));
  answerAlert('Confirm');

  await screen.findAllByText('Waking up', { includeHiddenElements: true });
  expect(screen.queryByText('Device woken up')).toBeNull();
  await screen.findByText('Device woken up');
  expect(await screen.findByText('Pause this device')).toBeOnTheScreen();
  expect(trackPress).toHaveBeenCalledWith('wake-up-device', 'success');
});

test('removes a forgotten device from the list before the hub has been refetched', async () => {
  const { standIn, navigation } = await open('Laptop', 'carys');
  standIn.faults.set('gateway', { when: 'query BroadbandHub', delay: 1500 });
  fireEvent.press(screen.getByLabelText('Remove this device'));
  answerAlert('Remove');

  await screen.findByText('Device removed');
  expect(navigation.getCurrentRoute()?.name).not.toBe(page);
  fireEvent.press(screen.getByRole('tab', { name: /Offline/ }));
  expect(screen.getByText(/^Everything is online/)).toBeOnTheScreen();
});

test('removes a forgotten device from its profile before the hub has been refetched', async () => {
  const { standIn } = await open('Tobi’s handheld', 'amara', ({ profile }) => (
    <ProfileDetailScreen route={{ params: { groupReference: profile?.reference } }} />
  ));
  standIn.faults.set('gateway', { when: 'query BroadbandHub', delay: 1500 });
  fireEvent.press(screen.getByLabelText('Remove this device'));
  answerAlert('Remove');

  await screen.findByText('Device removed');
  expect(screen.getByText('Tobi’s tablet')).toBeOnTheScreen();
  expect(screen.queryByText('Tobi’s handheld')).toBeNull();
});

test('offers a link to all devices if the hub no longer lists this one', async () => {
  const { device, queryClient, navigation } = await open('Printer');
  device.isForgotten = true;
  await act(() => queryClient.invalidateQueries());

  fireEvent.press(await screen.findByText('See all devices'));
  expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.CORV_DEVICES_HOME_SCREEN);
});

test.each([
  [
    'a first-time user sees the introduction',
    false,
    true,
    ScreenNames.CORV_INTRODUCING_DEVICE_PRIORITISATION,
  ],
  ['a weak signal is explained', true, true, ScreenNames.CORV_DEVICE_PRIORITISATION_ISSUES],
  ['the flow continues without a network', true, false, ScreenNames.CORV_SELECT_PRIORITY_DURATION],
])('after a press on the priority button, %s', async (_, hasDoneItBefore, isOnline, step) => {
  const { store, standIn, unhandledActions } = await open('Attic TV', 'niamh');
  if (hasDoneItBefore) act(() => void store.dispatch(actions.setPrioritisedDevice('another')));
  if (!isOnline) standIn.faults.set('gateway', { drop: true });
  onlineManager.setOnline(isOnline);
  fireEvent.press(screen.getByText('Prioritise this device'));

  const flow = {
    screen: ScreenNames.CORV_DEVICE_PRIORITISATION_NAVIGATOR,
    params: { screen: step },
  };
  await waitFor(() => expect(unhandledActions).toMatchObject([{ params: flow }]));
});
