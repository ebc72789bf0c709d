import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { refetchAll } from 'testing/refetchAll';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import type { Home } from '../../../../../stand-in/homeWifi/home';
import { ProfileDetailScreen } from './details/ProfileDetailScreen';
import { ProfilesHomeScreen } from './home/ProfilesHomeScreen';

const status = () => screen.getByTestId('profile-subtitle');

/** Opens one of Amara's profiles. `rearrange` can change her home first. */
async function openProfile(name: string, rearrange?: (home: Home) => void) {
  const standIn = createStandIn();
  const home = standIn.personas.find('amara')?.home;
  if (home) rearrange?.(home);
  const groupReference = home?.profiles.find((profile) => profile.name === name)?.reference;
  const trackPress = jest.fn();
  const app = renderHomeWifi(<ProfileDetailScreen route={{ params: { groupReference } }} />, {
    standIn,
    spies: { trackPress },
  });
  await screen.findByText(name);

  function wake() {
    fireEvent.press(screen.getByText('Wake up all devices'));
    act(() => app.alerts.at(-1)?.buttons?.[1]?.onPress?.());
  }
  return { ...app, groupReference, trackPress, wake };
}

test.each([
  ['Tobi', 'confirm-unpause', 'wake-up-all-paused-devices'],
  ['Maya', 'confirm-wakeup', 'wake-up-all-downtime-devices'],
])('wakes the devices of %s, and updates the page', async (name, element, section) => {
  const { wake, trackPress } = await openProfile(name);
  wake();

  await screen.findByText('All devices woken up');
  expect(await screen.findByText('Pause all devices')).toBeOnTheScreen();
  expect(trackPress.mock.calls.slice(-2)).toEqual([
    ['profile-details', element],
    [section, 'success'],
  ]);
});

test('the end of a pause does not end a downtime, which the next press ends', async () => {
  const { wake } = await openProfile('Maya', ({ profiles }) => {
    for (const profile of profiles) profile.pause = {};
  });
  expect(status()).toHaveTextContent('All devices paused');
  wake();
  await waitFor(() => expect(status()).toHaveTextContent(/^(Revision|Bedtime) until/));
  await waitFor(() => expect(screen.queryByText('Waking up')).toBeNull());
  expect(screen.queryByText('All devices woken up')).toBeNull();

  wake();
  await screen.findByText('All devices woken up');
  expect(await screen.findByText('Pause all devices')).toBeOnTheScreen();
});

test('a paused profile does not call all devices paused while one of them is awake', async () => {
  await openProfile('Tobi', ({ devices }) => {
    for (const device of devices) if (device.name === 'Tobi’s tablet') device.pause = undefined;
  });
  expect(status()).toHaveTextContent('Paused');
});

test('shows one alert if waking fails, and keeps the button for another attempt', async () => {
  const { wake, alerts, standIn } = await openProfile('Tobi');
  standIn.faults.set('gateway', { when: 'UnpauseDeviceProfile', status: 500 });
  wake();

  await waitFor(() => expect(alerts.slice(1)).toMatchObject([{ title: 'Something went wrong' }]));
  expect(await screen.findByText('Wake up all devices')).toBeOnTheScreen();
});

test('a pause from another phone does not hide that the platform refuses to end a downtime', async () => {
  const { wake, alerts, persona, standIn } = await openProfile('Maya');
  standIn.faults.set('gateway', { when: 'WakeupProfileFromDowntime', status: 500 });
  for (const profile of persona.home?.profiles ?? []) profile.pause = {};
  wake();

  await waitFor(() => expect(alerts.slice(1)).toMatchObject([{ title: 'Something went wrong' }]));
  expect(screen.queryByText('All devices woken up')).toBeNull();
});

test('opens a schedule for editing with plain values only', async () => {
  const { unhandledActions, groupReference } = await openProfile('Maya');
  fireEvent.press(screen.getByLabelText(/Schedule for Bedtime from 21:00 to 08:00 on Every day$/));

  const [{ params }] = unhandledActions as [{ params: { params: object } }];
  expect(params.params).toStrictEqual({
    groupId: groupReference,
    scheduleId: expect.any(String),
    opened: {
      name: 'Bedtime',
      icon: { iconReference: 'DOWNTIME_AVATAR_4' },
      days: expect.arrayContaining(['MONDAY', 'SUNDAY']),
      timeOfDayPeriod: { start: { hour: 21, minute: 0 }, end: { hour: 8, minute: 0 } },
    },
    scheduleName: 'Bedtime',
    scheduleIcon: 'DOWNTIME_AVATAR_4',
    pauseTime: { hour: 21, minute: 0 },
    resumeTime: { hour: 8, minute: 0 },
    daysOfWeek: expect.arrayContaining(['MONDAY', 'SUNDAY']),
  });
});

test.each([
  [true, ScreenNames.CORV_PERSONALISE_SCHEDULE_MODAL],
  [false, ScreenNames.CORV_INTRODUCING_DOWNTIME_MODAL],
])('if schedules exist is %s, creating one opens %s', async (othersHave, first) => {
  const { unhandledActions } = await openProfile('Tobi', ({ profiles }) => {
    if (!othersHave) for (const profile of profiles) profile.schedules = [];
  });
  fireEvent.press(screen.getByText('Create a downtime schedule'));
  expect(unhandledActions).toMatchObject([{ params: { screen: first } }]);
});

test('a profile without devices only offers to assign some', async () => {
  await openProfile('Tobi', (home) => {
    home.devices = [];
  });
  expect(screen.getByText('Assign a device')).toBeOnTheScreen();
  expect(screen.queryByText(/^(Wake up all devices|Create a downtime schedule)$/)).toBeNull();
});

test('a profile that was deleted on another phone leads to the other profiles', async () => {
  const { queryClient, standIn, unhandledActions } = await openProfile('Tobi');
  const home = standIn.personas.find('amara')?.home;
  if (home) home.profiles = home.profiles.filter(({ name }) => name !== 'Tobi');
  await refetchAll(queryClient);

  fireEvent.press(await screen.findByText('See all profiles'));
  expect(unhandledActions).toMatchObject([{ name: ScreenNames.CORV_PROFILES_SCREEN }]);
});

test('a new profile is not called missing while the hub is being refetched', async () => {
  const route = { params: { groupReference: 'new' } };
  const { queryClient, standIn } = renderHomeWifi(<ProfileDetailScreen route={route} />);
  await screen.findByText('See all profiles');

  const { profiles } = standIn.personas.find('amara')?.home ?? {};
  profiles?.push({ reference: 'new', name: 'Sam', schedules: [] });
  standIn.faults.set('gateway', { when: 'query BroadbandHub', delay: 1000 });
  act(() => void queryClient.refetchQueries({ type: 'active' }));
  await waitFor(() => expect(screen.queryByText('See all profiles')).toBeNull());
  expect(screen.queryByText('Sam')).toBeNull();
  expect(await screen.findByText('Sam')).toBeVisible();
});

test.each([
  ['niamh', ScreenNames.CORV_INTRODUCING_PROFILES_MODAL],
  ['amara', ScreenNames.CORV_PERSONALISE_PROFILE],
])('for %s, creating a profile opens %s', async (as, first) => {
  const { unhandledActions } = renderHomeWifi(<ProfilesHomeScreen />, { as });
  fireEvent.press(await screen.findByText('Create a profile'));
  expect(unhandledActions).toMatchObject([{ params: { screen: first } }]);
});
