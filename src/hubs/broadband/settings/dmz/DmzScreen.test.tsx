import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { answerAlert } from 'testing/answerAlert';
import { refetchAll } from 'testing/refetchAll';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { DmzScreen } from './DmzScreen';
import { EnableDmzConfirmationScreen } from './EnableDmzConfirmationScreen';

const modals = [
  { name: ScreenNames.CORV_DMZ_SCREEN, component: DmzScreen },
  { name: ScreenNames.CORV_DMZ_CONFIRMATION, component: EnableDmzConfirmationScreen },
];
const Modals = () => <RouteStack routes={modals} />;
const routes = [{ name: ScreenNames.CORV_MODAL_NAVIGATOR, component: Modals }];

/** Amara's DMZ is off with the old host 50, and Gwen's is on for host 4. */
async function open(as: 'amara' | 'gwen') {
  const standIn = createStandIn();
  const trackPress = jest.fn();
  const opens = { name: ScreenNames.CORV_MODAL_NAVIGATOR };
  const app = renderHomeWifi(null, { as, standIn, routes, opens, spies: { trackPress } });
  await screen.findByTestId('dmz-toggle');
  return {
    ...app,
    faults: standIn.faults,
    dmz: () => standIn.personas.find(as)?.home?.dmz,
    successes: () => trackPress.mock.calls.filter(([, element]) => element === 'success'),
  };
}

const field = () => screen.queryByTestId('host-id-number-entry-field');
const type = (text: string) =>
  fireEvent.changeText(screen.getByTestId('host-id-number-entry-field'), text);
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const save = () => screen.getByTestId('saveCta');

test('Save is enabled only for a new and valid number', async () => {
  await open('amara');
  press('dmz-toggle');
  expect(save()).toBeDisabled();

  type('0');
  expect(field()).toHaveDisplayValue('');
  expect(save()).toBeDisabled();
  type('254');
  expect(screen.getByText(/must be between 1 and 253/)).toBeOnTheScreen();
  expect(save()).toBeDisabled();
  type('001a2');
  expect(field()).toHaveDisplayValue('12');
  expect(save()).toBeEnabled();
});

test('Save is disabled while the hub’s own address is missing', async () => {
  const { faults, queryClient } = await open('amara');
  const body = { data: { broadband: { wirelessInternetHub: { ipAddress: null } } } };
  faults.set('gateway', { when: 'query Dmz', status: 200, body });
  await refetchAll(queryClient);
  press('dmz-toggle');

  type('60');
  expect(save()).toBeDisabled();
});

test('unsaved changes survive a refetch, need confirmation on closing, and are reset by the toggle', async () => {
  const { alerts, queryClient } = await open('amara');
  press('dmz-toggle');
  type('60');
  await refetchAll(queryClient);
  press('close-modal-button');
  answerAlert('Keep editing');
  expect(field()).toHaveDisplayValue('60');

  press('dmz-toggle');
  press('dmz-toggle');
  expect(field()).toHaveDisplayValue('50');
  expect(alerts).toHaveLength(1);
});

test('the page stays if a refetch fails, for example because the hub restarts', async () => {
  const { faults, queryClient } = await open('gwen');
  faults.set('gateway', { when: 'query Dmz', status: 503 });
  await refetchAll(queryClient);
  expect(field()).toHaveDisplayValue('4');
});

test('closing the warning returns to the page with the typed number', async () => {
  const { navigation } = await open('amara');
  press('dmz-toggle');
  type('60');
  press('saveCta');
  await screen.findByText('Switch DMZ on');
  press('close-modal-button');
  expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.CORV_DMZ_SCREEN);
  expect(field()).toHaveDisplayValue('60');
  await waitFor(() => expect(save()).toBeEnabled());
});

test('shows an alert if turning the DMZ on fails, and allows a retry', async () => {
  const { alerts, dmz, faults } = await open('amara');
  press('dmz-toggle');
  type('60');
  press('saveCta');
  faults.set('gateway', { when: 'ToggleDmz', status: 500, times: 1 });
  fireEvent.press(await screen.findByText('Switch DMZ on'));
  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  expect(dmz()?.isEnabled).toBe(false);

  fireEvent.press(await screen.findByText('Switch DMZ on'));
  await screen.findByText('DMZ enabled');
  expect(dmz()).toEqual({ isEnabled: true, ipAddress: '192.168.0.60' });
});

test('a DMZ that could not be turned off still shows as on, and success is tracked once', async () => {
  const { alerts, dmz, faults, successes } = await open('gwen');
  faults.set('gateway', { when: 'ToggleDmz', status: 500, times: 1 });
  press('dmz-toggle');
  answerAlert('Switch off');
  await waitFor(() => expect(alerts.at(-1)?.title).toBe('Something went wrong'));
  await waitFor(() => expect(field()).toHaveDisplayValue('4'));
  expect(successes()).toEqual([]);

  press('dmz-toggle');
  answerAlert('Switch off');
  await screen.findByText('DMZ disabled');
  expect(dmz()?.isEnabled).toBe(false);
  expect(field()).toBeNull();
  expect(successes()).toEqual([['dmz-disabled', 'success']]);
});

test('a DMZ that another phone has turned off is not turned on again without the warning', async () => {
  const { alerts, dmz } = await open('gwen');
  Object.assign(dmz() ?? {}, { isEnabled: false });
  type('9');
  press('saveCta');

  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  expect(dmz()?.isEnabled).toBe(false);
  await waitFor(() => expect(field()).not.toBeOnTheScreen());
});

test('a DMZ that is on although its response was lost is reported as on', async () => {
  const { alerts, faults } = await open('amara');
  press('dmz-toggle');
  type('60');
  press('saveCta');
  faults.set('gateway', { when: 'ToggleDmz', dropAnswer: true });
  fireEvent.press(await screen.findByText('Switch DMZ on'));
  await screen.findByText('DMZ enabled');
  expect(alerts).toEqual([]);
});

test('leaving does not promise that the DMZ stays off while it is being turned on', async () => {
  const { alerts, faults, navigation, queryClient } = await open('amara');
  press('dmz-toggle');
  type('60');
  press('saveCta');
  faults.set('gateway', { when: 'ToggleDmz', delay: 1000 });
  fireEvent.press(await screen.findByText('Switch DMZ on'));
  await waitFor(() => expect(queryClient.isMutating()).toBeGreaterThan(0));
  act(() => navigation.goBack());
  press('close-modal-button');
  expect(alerts).toMatchObject([{ title: 'Leave this page?' }]);
  await screen.findByText('DMZ enabled');
});

test('a saved change needs no confirmation on closing, even if the refetch is slow', async () => {
  const { alerts, faults } = await open('gwen');
  faults.set('gateway', { when: 'query Dmz', delay: 1000 });
  type('9');
  press('saveCta');
  await screen.findByText('Changes made successfully');
  await waitFor(() => expect(screen.queryByText('Saving changes')).not.toBeOnTheScreen());

  press('close-modal-button');
  expect(alerts).toEqual([]);
});

test('a DMZ is reported as off if its response is lost and the hub then sends no DMZ', async () => {
  const { alerts, faults } = await open('gwen');
  const body = { data: { broadband: { wirelessInternetHub: { dmz: null } } } };
  const next = { when: 'query Dmz', status: 200, body };
  faults.set('gateway', { when: 'ToggleDmz', dropAnswer: true, times: 1, next });
  press('dmz-toggle');
  answerAlert('Switch off');
  await screen.findByText('DMZ disabled');
  expect(alerts).toHaveLength(1);
});
