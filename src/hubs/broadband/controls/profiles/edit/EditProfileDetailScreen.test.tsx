import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { refetchAll } from 'testing/refetchAll';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { EditProfileDetailScreen } from './EditProfileDetailScreen';

const name = ScreenNames.CORV_EDIT_PROFILE_DETAILS_MODAL;
const field = () => screen.getByLabelText('Profile name');
const button = (name: string) => screen.getByRole('button', { name });

async function openTobi() {
  const app = renderHomeWifi(null, {
    routes: [{ name, component: EditProfileDetailScreen }],
    opens: { name, params: { groupReference: 'profile-tobi' } },
  });
  await screen.findByDisplayValue('Tobi');
  return { ...app, tobi: () => findDevice(app.standIn, 'Tobi’s tablet').profile };
}

test('only a valid change can be saved, and it stays in the form if saving fails', async () => {
  const { standIn, alerts, tobi } = await openTobi();
  fireEvent.changeText(field(), 'amara');
  expect(screen.getByText(/has already been taken/)).toBeVisible();
  expect(button('Save')).toBeDisabled();
  fireEvent.changeText(field(), 'Tobi');
  expect(button('Save')).toBeDisabled();

  fireEvent.changeText(field(), 'Tobias ');
  fireEvent.press(screen.getByRole('radio', { name: 'Owl' }));
  standIn.faults.set('gateway', { status: 500, times: 1, when: 'EditProfile' });
  fireEvent.press(button('Save'));
  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));

  fireEvent.press(await screen.findByRole('button', { name: 'Save' }));
  await screen.findByText('Profile updated');
  expect(tobi()).toMatchObject({ name: 'Tobias ', icon: 'GROUP_AVATAR_5' });
});

test('a new avatar can be saved after a space has been typed behind the name', async () => {
  const { alerts, tobi } = await openTobi();
  fireEvent.changeText(field(), 'Tobi ');
  fireEvent.press(screen.getByRole('radio', { name: 'Owl' }));
  fireEvent.press(button('Save'));

  await screen.findByText('Profile updated');
  expect(alerts).toEqual([]);
  expect(tobi()?.icon).toBe('GROUP_AVATAR_5');
});

test('a change from another phone updates only the fields that the customer has not edited', async () => {
  const { queryClient, tobi } = await openTobi();
  fireEvent.changeText(field(), 'Tobias');
  Object.assign(tobi() ?? {}, { name: 'Toby', icon: 'GROUP_AVATAR_5' });
  await refetchAll(queryClient);

  expect(field()).toHaveDisplayValue('Tobias');
  expect(screen.getByRole('radio', { name: 'Owl' })).toBeChecked();
});

test('saving one field keeps what another phone has changed in the other', async () => {
  const { tobi } = await openTobi();
  Object.assign(tobi() ?? {}, { name: 'Tobias' });
  fireEvent.press(screen.getByRole('radio', { name: 'Owl' }));
  fireEvent.press(button('Save'));

  await screen.findByText('Profile updated');
  expect(tobi()).toMatchObject({ name: 'Tobias', icon: 'GROUP_AVATAR_5' });
});

test('if another phone has deleted the profile, the form says so and closes without a question', async () => {
  const { persona, queryClient, alerts } = await openTobi();
  fireEvent.changeText(field(), 'Tobias');
  const { home } = persona;
  if (home) home.profiles = home.profiles.filter(({ name }) => name !== 'Tobi');
  await refetchAll(queryClient);
  expect(screen.getByText('We can’t find that profile')).toBeVisible();
  expect(screen.queryByLabelText('Profile name')).toBeNull();
  fireEvent.press(screen.getByTestId('close-modal-button'));
  expect(alerts).toEqual([]);
});

test('cancelling a change asks for confirmation', async () => {
  const { navigation } = await openTobi();
  fireEvent.press(screen.getByRole('radio', { name: 'Owl' }));
  fireEvent.press(button('Cancel'));
  expect(navigation.getCurrentRoute()?.name).toBe(name);
  answerAlert('Leave');
  expect(navigation.getCurrentRoute()?.name).not.toBe(name);
});

test.each([
  ['', {}],
  [', even if the response is lost', { when: 'deleteDeviceGroups', dropAnswer: true }],
])('deletes after confirmation and returns to the list of profiles%s', async (_, fault) => {
  const { standIn, alerts, unhandledActions, tobi } = await openTobi();
  standIn.faults.set('gateway', fault);
  fireEvent.press(button('Delete profile'));
  answerAlert('Delete');

  await screen.findByText('Profile deleted');
  expect(alerts).toHaveLength(1);
  expect(tobi()).toBeUndefined();
  expect(unhandledActions).toMatchObject([{ name: ScreenNames.CORV_PROFILES_SCREEN, pop: true }]);
});

test('the name may contain an apostrophe, although phones type a curly one', async () => {
  await openTobi();
  expect(field().props.keyboardType).toBe('ascii-capable');
  fireEvent.changeText(field(), 'Tobi’s');
  expect(field()).toHaveDisplayValue("Tobi's");
  expect(button('Save')).toBeEnabled();
});
