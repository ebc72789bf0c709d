import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { CorvModalNavigator } from '../../../navigation/CorvModalNavigator';
// Read beforehand: compiling it when the first screen opens would outlast the wait.
import '../../../navigation/formScreens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';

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

test('a first profile is celebrated, with those of its devices that are online', async () => {
  const { standIn, leftFor } = await nameProfile('niamh');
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
  expect(leftFor).toMatchObject([{ params: { params: { groupReference: profile?.reference } } }]);
});

test('a further one asks before it takes another’s device, and goes straight to its page', async () => {
  const { standIn, alerts, leftFor } = await nameProfile('amara');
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
  expect(leftFor).toMatchObject([
    {
      name: ScreenNames.CORV_PROFILE_DETAIL_SCREEN,
      params: { groupReference: profile?.reference },
    },
  ]);
});

test('a profile whose answer is lost exists once, though the hub tells only later', async () => {
  const { standIn, alerts, leftFor } = await nameProfile('amara');
  standIn.faults.set('gateway', { dropAnswer: true });
  await press('Add devices later');
  await waitFor(() => expect(alerts).toHaveLength(1));
  const secondTry = await screen.findByText('Add devices later');
  standIn.faults.clear();
  fireEvent.press(secondTry);

  await screen.findByText('Profile created');
  const profiles = standIn.personas.find('amara')?.home?.profiles ?? [];
  const [made, ...others] = profiles.filter(({ name }) => name === 'Sam');
  expect(others).toEqual([]);
  expect(leftFor).toMatchObject([{ params: { groupReference: made?.reference } }]);
});

test('a device that is ticked after a lost answer joins the profile all the same', async () => {
  const { standIn, alerts, leftFor } = await nameProfile('amara');
  standIn.faults.set('gateway', { dropAnswer: true });
  await press('Add devices later');
  await waitFor(() => expect(alerts).toHaveLength(1));
  await screen.findByText('Add devices later');
  standIn.faults.clear();
  await tick('Amara’s phone');
  await press('Create profile');
  answerAlert('Move');

  await screen.findByText('Profile created');
  const { profile } = findDevice(standIn, 'Amara’s phone');
  expect(profile?.name).toBe('Sam');
  const profiles = standIn.personas.find('amara')?.home?.profiles ?? [];
  expect(profiles.filter(({ name }) => name === 'Sam')).toEqual([profile]);
  expect(leftFor).toMatchObject([{ params: { groupReference: profile?.reference } }]);
});

test('the way back asks only once a device is ticked, and then leaves the whole flow', async () => {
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

test('a success screen whose page has failed can be closed', async () => {
  const { standIn, place } = await nameProfile('niamh');
  standIn.faults.set('content', { when: 'corvProfileUpdatedSuccessScreen', status: 500 });
  await press('Add devices later');

  await screen.findByTestId('zuviz3.corvProfileUpdatedSuccessScreen.error');
  fireEvent.press(await screen.findByTestId('close-modal-button'));
  expect(place()).toBe('test.screen');
});
