import { act, fireEvent, screen } from '@testing-library/react-native';
import { setUmlautStorageConfig } from 'engagement/networkQuality/storedStatus';
import { consentTable } from 'helpers/consents';
import { shownAlerts } from 'platform/alert/memory';
import { device } from 'platform/device';
import { measurement } from 'platform/measurement';
import { createStandIn } from '../../stand-in/createStandIn';
import { allowSite, playWebPage, site } from '../../testing/playWebPage';
import { type Options, renderInApp } from '../../testing/renderInApp';
import { AccountManagementNavigator } from './AccountManagementNavigator';

const consents = Object.fromEntries(consentTable.map(({ id }) => [id, true]));

const open = (options?: Options) =>
  renderInApp(<AccountManagementNavigator sharedScreens={[]} />, options);
const press = async (testID: string) => fireEvent.press(await screen.findByTestId(testID));

afterEach(() => {
  device.os = 'ios';
});

test('hides account numbers from users with the override permission, and reads them digit by digit to others', async () => {
  open({ user: { additionalPermissions: [{ id: 'CAN_ACCESS_KOVA_OVERRIDE', authorised: true }] } });
  await screen.findByText('amara.okafor@mail.example');
  expect(screen.queryByText(/account number/)).toBeNull();

  open();
  await screen.findByLabelText('Mobile account number: 6 2 1 4 0 0 3 1 2');
});

test('a guest without a profile or consents sees fewer rows, but can sign out', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { status: 500 });
  open({ standIn, user: { isGuest: true } });
  fireEvent.press(await screen.findByText('Sign out'));
  expect(shownAlerts).toMatchObject([{ message: 'Are you sure you want to sign out?' }]);
  expect(screen.queryByText(/My Orders|Privacy Options/)).toBeNull();
});

test.each([
  ['ios', 'ACTIVE', true, 'my-preferences'],
  ['android', 'INACTIVE', false, 'my-preferences'],
  ['android', 'INACTIVE', true, 'privacy-options'],
  ['android', 'TERMINATED', false, 'privacy-options'],
] as const)(
  'on %s, with the status %s and measuring on: %s, the privacy row opens %s',
  async (os, status, isOn, element) => {
    device.os = os;
    await setUmlautStorageConfig({ status });
    await measurement.setSDKEnabled(isOn);
    const trackPress = jest.fn();
    open({ user: { consents }, spies: { trackPress } });
    await screen.findByText('Amara Okafor');

    await press('my-preferences-tile');
    expect(trackPress.mock.calls[0].slice(0, 2)).toEqual(['account-management', element]);
    if (element === 'privacy-options') await screen.findByText('Network data collection');
  },
);

test.each([
  ['ios', 1],
  ['android', 0],
] as const)('on %s, the terms mention the App Store %i times', async (os, count) => {
  device.os = os;
  open();
  await press('legal-information-tile');
  expect(screen.getByText('App version: 10.0.0')).toBeVisible();
  await press('legal-terms-and-conditions');
  await screen.findByText('Complaints Code of Practice');
  expect(screen.queryAllByText(/App Store/)).toHaveLength(count);
});

test.each([
  ['my-messages-tile', true],
  ['my-details-tile', false],
])('after a link in %s, Back stays in the web view: %s', async (tile, stays) => {
  allowSite();
  open();
  await press(tile);
  (await playWebPage()).goTo(`${site}/help`);
  await act(() => press('back-arrow-button'));
  expect(screen.queryByTestId('web-view') !== null).toBe(stays);
});

test('shows an error without a sign-out button if a page has no address', async () => {
  const standIn = createStandIn();
  standIn.content.withdraw('zuviz3.myAccount.myContracts');
  open({ standIn });
  await press('my-contracts-tile');
  await screen.findByTestId('error-screen-layout');
  expect(screen.queryByTestId('error-screen-logout-button')).toBeNull();
});
