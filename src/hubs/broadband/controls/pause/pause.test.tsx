import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { PauseDeviceScreen } from './PauseDeviceScreen';
import { ProfilePauseScreen } from './ProfilePauseScreen';

const { CORV_PAUSE_DEVICE_SCREEN: ofDevice, CORV_PAUSE_PROFILE_SCREEN: ofProfile } = ScreenNames;

const press = (text: string) => fireEvent.press(screen.getByText(text));
const pauseButton = () => screen.getByTestId('pause-device-button');
const minutesUntil = (end?: Date | number) =>
  end && Math.round((Number(end) - Date.now()) / 60_000);

async function open(name: string) {
  const standIn = createStandIn();
  const phone = findDevice(standIn, 'Amara’s phone');
  const app = renderHomeWifi(null, {
    standIn,
    routes: [
      { name: ofDevice, component: PauseDeviceScreen },
      { name: ofProfile, component: ProfilePauseScreen },
    ],
    opens: {
      name,
      params: { deviceReference: phone.reference, groupReference: phone.profile?.reference },
    },
  });
  await screen.findByText(/^How long .* Amara/);
  return { ...app, phone };
}

function setCustomMinutes(minutes: number) {
  press('Set a custom timer');
  const wheel = screen.getByTestId('minute-wheel', { includeHiddenElements: true });
  fireEvent(wheel, 'momentumScrollEnd', { nativeEvent: { contentOffset: { y: minutes * 40 } } });
  press('Set timer');
}

test.each([
  ['until it is woken', () => {}, undefined],
  ['for a usual time', () => press('1 Hour'), 60],
  ['for a custom time', () => setCustomMinutes(45), 45],
])('pauses a device %s', async (_, choose, minutes) => {
  const { phone, navigation } = await open(ofDevice);
  choose();
  fireEvent.press(pauseButton());

  await screen.findByText('Device paused');
  expect(phone.pause).toBeDefined();
  expect(minutesUntil(phone.pause?.end)).toBe(minutes);
  expect(navigation.getCurrentRoute()?.name).not.toBe(ofDevice);
});

test('a refused pause fails, even if another phone has paused the device for a shorter time', async () => {
  const { standIn, phone, alerts } = await open(ofDevice);
  press('2 Hours');
  phone.pause = { end: Date.now() + 30 * 60_000 };
  standIn.faults.set('gateway', { when: 'mutation', status: 400 });
  fireEvent.press(pauseButton());
  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  expect(screen.queryByText('Device paused')).toBeNull();
});

test('disables the button while the custom time is missing, until another length is chosen', async () => {
  await open(ofDevice);
  press('Set a custom timer');
  fireEvent.press(screen.getByTestId('time-select-close'));
  press('Set a custom timer');
  expect(screen.queryByText('Set timer')).toBeNull();
  expect(pauseButton()).toBeDisabled();

  press('2 Hours');
  expect(pauseButton()).toBeEnabled();
  expect(screen.queryByText('Please select a custom time')).toBeNull();
});

test('keeps the chosen length after an error page', async () => {
  const { standIn, queryClient } = await open(ofDevice);
  setCustomMinutes(45);
  standIn.faults.set('gateway', { when: 'BroadbandHubWithWifiAmple', status: 500 });
  const refresh = () =>
    act(() => queryClient.invalidateQueries({ queryKey: ['BroadbandHubWithWifiAmple'] }));
  await refresh();
  await waitFor(() => expect(screen.queryByText('45')).not.toBeOnTheScreen());

  standIn.faults.clear();
  await refresh();
  await screen.findByText('45');
  expect(screen.queryByText('Set timer')).toBeNull();
});

test('pauses a profile only after confirmation', async () => {
  const { phone, alerts } = await open(ofProfile);
  press('Pause all devices');
  expect(alerts).toMatchObject([{ title: 'Pause all devices for Amara?' }]);
  answerAlert('Not now');
  setCustomMinutes(30);
  await act(async () => {});
  expect(phone.profile?.pause).toBeUndefined();

  press('Pause all devices');
  answerAlert('Pause');
  await screen.findByText('All devices paused');
  expect(minutesUntil(phone.profile?.pause?.end)).toBe(30);
});
