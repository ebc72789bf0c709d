import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readChange, storeChange } from 'core/changes/storedChanges';
import { ScreenNames } from 'helpers/screens';
import { pickInDropdown } from 'testing/openDropdown';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { takeAnnouncements } from 'testing/takeAnnouncements';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Home } from '../../../../stand-in/homeWifi/home';
import { CorvDevicePriorityNavigator } from './CorvDevicePriorityNavigator';

const flow = ScreenNames.CORV_DEVICE_PRIORITISATION_NAVIGATOR;
const select = ScreenNames.CORV_SELECT_DEVICE_TO_PRIORITISE;
const manage = ScreenNames.CORV_MANAGE_DEVICE_PRIORITISATION;
const minute = 60_000;

async function press(text: string) {
  const button = await screen.findByText(text);
  // "Next" runs its checks before it opens the next screen.
  await act(async () => void fireEvent.press(button));
}

/** Opens the flow in Amara's home. The device `prioritised` has 95 minutes of priority left. */
function open(first: string, prioritised?: string) {
  const standIn = createStandIn();
  const home = standIn.personas.find('amara')?.home as Home;
  const device = home.devices.find(({ name }) => name === prioritised);
  home.priority = device && { device, start: Date.now(), end: Date.now() + 95.9 * minute };

  const trackScreen = jest.fn();
  const app = renderHomeWifi(null, {
    standIn,
    routes: [{ name: flow, component: CorvDevicePriorityNavigator }],
    opens: { name: flow, params: { screen: first } },
    spies: { trackScreen },
  });
  return {
    ...app,
    home,
    device,
    lastScreen: () => trackScreen.mock.lastCall?.[0],
    minutesGiven: () => home.priority && (home.priority.end - home.priority.start) / minute,
    refresh: () => act(() => app.queryClient.invalidateQueries()),
  };
}

async function chooseDevice(name: string) {
  await press('Show all');
  await press(name);
  await press('Next');
}

async function chooseHours(text: string) {
  await screen.findByTestId('dropdown');
  pickInDropdown(text);
}

test('sends nothing until a device and hours are chosen and confirmed', async () => {
  const { alerts, home, store, minutesGiven } = open(select);
  await press('Next');
  expect(screen.getByText('Choose a device to continue.')).toBeVisible();
  await chooseDevice('Kitchen tablet');

  await press('Prioritise device');
  expect(screen.getByTestId('priority-duration-error')).toBeVisible();
  expect(takeAnnouncements()).toEqual([
    'Choose a device to continue.',
    'Choose how many hours you need.',
  ]);
  await chooseHours('3 hours');
  expect(screen.queryByTestId('priority-duration-error')).not.toBeOnTheScreen();
  await press('Prioritise device');
  expect(home.priority).toBeUndefined();

  act(() => alerts[0]?.buttons?.[1]?.onPress?.());
  await screen.findByText(/^Kitchen tablet has priority until \d/);
  expect(minutesGiven()).toBe(180);
  expect(store.getState().corvane.prioritisedDeviceLog).toEqual([home.priority?.device.reference]);
});

test.each([
  ['Maya’s laptop', 'device-in-downtime-schedule', 'Manage downtime', 'profile-details'],
  [
    'Study computer',
    'device-connected-to-pod',
    'Prioritise anyway',
    'select-duration-for-prioritization',
  ],
  [
    'Bedroom TV',
    'device-prioritisation-poor-wifi-connection',
    'Cancel',
    'select-device-to-prioritize',
  ],
])('choosing %s opens "%s"', async (name, issue, button, next) => {
  const { lastScreen } = open(select);
  await chooseDevice(name);
  await screen.findByText(button);
  expect(lastScreen()).toBe(issue);
  await press(button);
  await waitFor(() => expect(lastScreen()).toBe(next));
});

test('Back leads past the explanation of a downtime that the customer has ended', async () => {
  const { alerts, navigation } = open(select);
  await chooseDevice('Maya’s laptop');
  await press('Manage downtime');
  await press('Wake up all devices');
  act(() => alerts[0]?.buttons?.[1]?.onPress?.());
  await screen.findByText('Pause all devices');

  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe(select);
  await press('Next');
  expect(await screen.findByText('Prioritise anyway')).toBeVisible();
});

test('a signal that cannot be checked does not count as weak, even if it was weak before', async () => {
  const { standIn } = open(select);
  await chooseDevice('Bedroom TV');
  await press('Cancel');
  standIn.faults.set('gateway', { when: 'DeviceSignalStrength', status: 500 });
  await press('Next');
  expect(await screen.findByText('Choose a duration')).toBeVisible();
});

test('the selected chip keeps its device type when other chips disappear', async () => {
  const { home, refresh } = open(select);
  const remove = async (type: string, chip: string) => {
    home.devices = home.devices.filter(({ make }) => make.type !== type);
    await refresh();
    await waitFor(() => expect(screen.queryByText(chip)).not.toBeOnTheScreen());
  };
  await press('Tablet');

  await remove('PHONE', 'Phone');
  expect(screen.getByTestId('chip-Tablet')).toBeChecked();
  expect(screen.queryByText('Bedroom TV')).not.toBeOnTheScreen();

  await remove('TABLET', 'Tablet');
  expect(screen.getByTestId('chip-All')).toBeChecked();
  expect(screen.getByText('Bedroom TV')).toBeVisible();
});

test('extending the priority ends a pause, and keeps the remaining time if the last step fails', async () => {
  const { alerts, device, home, standIn, minutesGiven } = open(manage, 'Living room TV');
  await press('Add more time');
  await chooseHours('2 hours');
  const extend = await screen.findByText('Wake up and extend');
  standIn.faults.set('gateway', { when: 'UnpauseDevice', status: 500, times: 1 });
  fireEvent.press(extend);
  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  expect([device?.pause, home.priority]).not.toContain(undefined);
  alerts.length = 0;

  standIn.faults.set('gateway', { when: 'durationInMinutes', status: 500, times: 1 });
  fireEvent.press(extend);
  fireEvent.press(extend);

  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  expect([device?.pause, home.priority]).toEqual([undefined, undefined]);

  // The platform may refuse to end a priority that has already ended.
  standIn.faults.set('gateway', { when: 'unprioritiseDevice', status: 500 });
  await press('Extend priority');
  await screen.findByText('More time added');
  expect(minutesGiven()).toBe(215);
});

test.each<[string, (home: Home) => void, number | undefined]>([
  [
    'adds to an extension from another phone',
    ({ priority }) => {
      if (priority) priority.end += 60 * minute;
    },
    95 + 180,
  ],
  [
    'does not take the priority from another device',
    (home) => {
      const device = home.devices.find(({ name }) => name === 'Kitchen tablet');
      if (home.priority && device) home.priority = { ...home.priority, device };
    },
    undefined,
  ],
])('extending the priority %s', async (_, changeElsewhere, minutes) => {
  const { alerts, home, device, minutesGiven } = open(manage, 'Work laptop');
  await press('Add more time');
  await chooseHours('2 hours');
  changeElsewhere(home);
  await press('Extend priority');

  if (minutes) {
    await screen.findByText('More time added');
    expect(minutesGiven()).toBe(minutes);
  } else {
    await waitFor(() => expect(alerts[0]?.message).toMatch(/already has priority/));
    expect(home.priority?.device).not.toBe(device);
  }
});

test('more time can be added if the app ended before it knew that the device has priority', async () => {
  const { home, device, minutesGiven } = open(manage, 'Work laptop');
  const name = `priority of ${device?.reference}`;
  const endsAt = new Date(home.priority?.end ?? 0).toISOString();
  const sent = { reference: device?.reference, durationInMinutes: 95, endsAt, isPaused: false };
  await storeChange(name, { press: '', sent, openUntil: Date.now() });
  await press('Add more time');
  await waitFor(async () => expect(await readChange(name)).toBeUndefined());

  await chooseHours('2 hours');
  await press('Extend priority');
  await screen.findByText('More time added');
  expect(minutesGiven()).toBe(215);
});

test('keeps the chosen hours after a failed refresh', async () => {
  const { standIn, refresh } = open(manage, 'Work laptop');
  await press('Add more time');
  await chooseHours('2 hours');
  expect(screen.getByTestId('upcoming-downtime-warning')).toBeVisible();

  standIn.faults.set('gateway', { when: 'wirelessExtenders', status: 500 });
  await refresh();
  await waitFor(() => expect(screen.queryByTestId('dropdown')).not.toBeOnTheScreen());
  standIn.faults.clear();
  await refresh();
  expect(await screen.findByText('2 hours')).toBeVisible();
});

test('explains that no device can be prioritised, and hides the "Next" button', async () => {
  const { home, refresh } = open(select);
  await screen.findByText('Next');
  home.devices = home.devices.filter(({ name }) => name === 'Thermostat');
  await refresh();
  expect(await screen.findByText(/^None of your devices can use priority/)).toBeVisible();
  expect(screen.queryByText('Next')).not.toBeOnTheScreen();
});

test('an expired priority can be neither ended nor extended', async () => {
  open(manage);
  expect(await screen.findByTestId('end-prioritisation-button')).toBeDisabled();
  expect(screen.queryByText('Add more time')).not.toBeOnTheScreen();
});
