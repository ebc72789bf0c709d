import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { CorvModalNavigator } from '../../../navigation/CorvModalNavigator';
// Compiled here, because compiling these screens on first use would take longer than `findBy…`
// waits.
import '../../../navigation/formScreens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { loseResult } from 'testing/loseResult';
import { refetchAll } from 'testing/refetchAll';
import { renderHomeWifi } from 'testing/renderHomeWifi';

// Unknown results are reported at once.
jest.mock('helpers/timeLimits', () => ({
  ...jest.requireActual('helpers/timeLimits'),
  LONGEST_AFTERMATH: 0,
}));

const flow = ScreenNames.CORV_MODAL_NAVIGATOR;
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const box = (name: string) => screen.findByRole('checkbox', { name });
const tick = async (name: string) => fireEvent.press(await box(name));

async function nameProfile(as: string) {
  const app = renderHomeWifi(null, {
    as,
    routes: [{ name: flow, component: CorvModalNavigator }],
    opens: { name: flow, params: { screen: ScreenNames.CORV_PERSONALISE_PROFILE } },
  });
  fireEvent.changeText(await screen.findByLabelText('Profile name'), ' Sam ');
  fireEvent.press(screen.getByRole('radio', { name: 'Owl' }));
  await press('Next');
  await screen.findByText('Which devices does Sam use?');
  return { ...app, place: () => app.navigation.getCurrentRoute()?.name };
}

test('the first profile gets a success screen that counts its online devices', async () => {
  const { standIn, unhandledActions } = await nameProfile('niamh');
  await tick('Attic TV');
  await press('Show all');
  expect(await screen.findByText('Set-top box')).toBeVisible();
  await tick('Reading lamp');
  await press('Show less');
  await press('Show all');
  expect(await box('Reading lamp')).toBeChecked();
  await press('Create profile');

  await screen.findByText('1 device connected');
  const { profile } = findDevice(standIn, 'Reading lamp', 'niamh');
  expect(profile).toMatchObject({ name: 'Sam', icon: 'GROUP_AVATAR_5' });
  await press('Go to profile');
  expect(unhandledActions).toMatchObject([
    { params: { params: { groupReference: profile?.reference } } },
  ]);
});

test('a further profile asks before it takes another’s device, and then opens its own page', async () => {
  const { standIn, alerts, unhandledActions } = await nameProfile('amara');
  await tick('Amara’s phone');
  await press('Create profile');
  expect(alerts).toMatchObject([{ title: 'Move to Sam?' }]);
  standIn.faults.set('gateway', { when: 'createDeviceGroup', status: 500, times: 1 });
  answerAlert('Move');
  await waitFor(() => expect(alerts[1]?.title).toBe('Something went wrong'));

  await press('Create profile');
  answerAlert('Move');
  await screen.findByText('Profile created');
  const { profile } = findDevice(standIn, 'Amara’s phone');
  expect(profile?.name).toBe('Sam');
  expect(unhandledActions).toMatchObject([
    {
      name: ScreenNames.CORV_PROFILE_DETAIL_SCREEN,
      params: { groupReference: profile?.reference },
    },
  ]);
});

test('does not create a profile that another phone has created since', async () => {
  const { standIn, alerts } = await nameProfile('amara');
  const profiles = standIn.personas.find('amara')?.home?.profiles ?? [];
  profiles.push({ reference: 'other', name: 'Sam', schedules: [] });
  await press('Add devices later');

  await waitFor(() => expect(alerts[0]?.message).toMatch(/name has already been taken/));
  expect(profiles.filter(({ name }) => name === 'Sam')).toHaveLength(1);
});

test('leaves out a ticked device that another phone has removed since', async () => {
  const { standIn, queryClient } = await nameProfile('niamh');
  await tick('Attic TV');
  await press('Show all');
  await tick('Reading lamp');
  const { devices = [] } = standIn.personas.find('niamh')?.home ?? {};
  devices.splice(devices.indexOf(findDevice(standIn, 'Reading lamp', 'niamh')), 1);
  await refetchAll(queryClient);
  await press('Create profile');

  await screen.findByText('1 device connected');
  expect(findDevice(standIn, 'Attic TV', 'niamh').profile?.name).toBe('Sam');
});

test('does not create a profile twice if its result was unknown', async () => {
  const app = await nameProfile('amara');
  await loseResult(app.standIn, 'createDeviceGroup', () => press('Add devices later'));
  await press('Add devices later');

  await screen.findByText('Profile created');
  const profiles = app.standIn.personas.find('amara')?.home?.profiles ?? [];
  const [made, ...others] = profiles.filter(({ name }) => name === 'Sam');
  expect(others).toEqual([]);
  expect(app.unhandledActions).toMatchObject([{ params: { groupReference: made?.reference } }]);
});

test('adds a device ticked after an unknown result to the profile that already exists', async () => {
  const app = await nameProfile('amara');
  await loseResult(app.standIn, 'createDeviceGroup', () => press('Add devices later'));
  await tick('Amara’s phone');
  await press('Create profile');
  answerAlert('Move');

  await screen.findByText('Profile created');
  const { profile } = findDevice(app.standIn, 'Amara’s phone');
  const profiles = app.standIn.personas.find('amara')?.home?.profiles ?? [];
  expect(profiles.filter(({ name }) => name === 'Sam')).toEqual([profile]);
  expect(app.unhandledActions).toMatchObject([{ params: { groupReference: profile?.reference } }]);
});

test('adds a device that is missing in the profile after an unknown result', async () => {
  const { standIn, alerts } = await nameProfile('niamh');
  await tick('Attic TV');
  await loseResult(standIn, 'createDeviceGroup', () => press('Create profile'));
  const device = findDevice(standIn, 'Attic TV', 'niamh');
  const made = device.profile;
  device.profile = undefined;
  await press('Create profile');

  await screen.findByText('1 device connected');
  expect(device.profile).toBe(made);
  expect(alerts).toHaveLength(1);
});

test('going back asks only once a device is ticked, and then closes the whole flow', async () => {
  const { alerts, place } = await nameProfile('niamh');
  const goBack = () => fireEvent.press(screen.getByLabelText('Back to previous'));
  goBack();
  expect(alerts).toEqual([]);
  expect(screen.getByDisplayValue(' Sam ')).toBeVisible();

  await press('Next');
  await tick('Attic TV');
  goBack();
  answerAlert('Leave');
  expect(place()).toBe('test.screen');
});

test('going back while the profile is created does not return to the step with its name', async () => {
  const { standIn, alerts, place } = await nameProfile('amara');
  standIn.faults.set('gateway', { when: 'createDeviceGroup', delay: 1000 });
  await press('Add devices later');
  await waitFor(() => expect(screen.queryByText('Show all')).not.toBeOnTheScreen());
  fireEvent.press(screen.getByLabelText('Back to previous'));
  expect(alerts).toMatchObject([{ title: 'Leave this page?' }]);
  answerAlert('Leave');
  expect(place()).toBe('test.screen');
  await screen.findByText('Profile created');
});

test('the success screen can be closed if its content fails to load', async () => {
  const { standIn, place } = await nameProfile('niamh');
  standIn.faults.set('content', { when: 'corvProfileUpdatedSuccessScreen', status: 500 });
  await press('Add devices later');

  await screen.findByTestId('zuviz3.corvProfileUpdatedSuccessScreen.error');
  fireEvent.press(await screen.findByTestId('close-modal-button'));
  expect(place()).toBe('test.screen');
});
