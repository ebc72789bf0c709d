import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { answerAlert } from 'testing/answerAlert';
import { findDevice } from 'testing/findDevice';
import { openDropdown, pickInDropdown } from 'testing/openDropdown';
import { refetchAll } from 'testing/refetchAll';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn, type StandIn } from '../../../../../../stand-in/createStandIn';
import type { Device } from '../../../../../../stand-in/homeWifi/home';
import { PortForwardingIntro } from '../PortForwardingIntro';
import { SetUpPortForwardScreen } from './SetUpPortForwardScreen';

type Rule = Device['rules'][number];

const name = ScreenNames.CORV_SET_UP_PORT_FORWARD_SCREEN;
const warning = ScreenNames.CORV_ADD_PORT_FORWARDING_CONFIRMATION_SCREEN;
const routes = [{ name, component: SetUpPortForwardScreen }, { name: warning }];

let standIn: StandIn;
beforeEach(() => {
  standIn = createStandIn();
});

function open({ as = 'amara', reference }: { as?: string; reference?: string }) {
  const app = renderHomeWifi(null, { as, standIn, routes, opens: { name, params: { reference } } });
  return { ...app, refetch: () => refetchAll(app.queryClient) };
}

async function edit(deviceName: string) {
  const device = findDevice(standIn, deviceName);
  const app = open({ reference: device.reference });
  await screen.findByText('Delete all rules');
  return { ...app, device };
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
const input = (label: string) => screen.getByLabelText(new RegExp(`${label}$`));
const saveButton = () => screen.getByRole('button', { name: 'Save changes' });

test('only a changed and valid list can be saved, and all its rules are sent', async () => {
  const { device } = await edit('Games console');
  fireEvent.changeText(input('Port start 2'), '27a000');
  expect(saveButton()).toBeEnabled();
  fireEvent.changeText(input('Port start 2'), '27015');
  expect(saveButton()).toBeDisabled();

  press('Add a port number');
  expect(saveButton()).toBeDisabled();
  expect(within(screen.getByTestId('summary-of-ports')).queryByText(/NaN/)).toBeNull();
  fireEvent.changeText(input('Port number 3'), '443');
  fireEvent.press(screen.getByLabelText('Remove port 1'));
  expect(input('Port number 2')).toHaveDisplayValue('443');

  fireEvent.press(saveButton());
  await screen.findByText('Changes made successfully');
  expect(device.rules).toMatchObject([
    { startPort: 27_015, endPort: 27_030, protocol: 'UDP' },
    { startPort: 443, endPort: 443, protocol: 'TCP_AND_UDP' },
  ]);
});

test('if another device is pressed before the screen appears, it shows the rules of that one', async () => {
  const { navigation } = await edit('Games console');
  const { reference } = findDevice(standIn, 'Study computer');
  act(() => navigation.dispatch(CommonActions.navigate(name, { reference })));
  await screen.findByText('Study computer');
  expect(input('Port number 1')).toHaveDisplayValue('8080');
});

test('saving keeps rules that another phone has added, and does not restore deleted ones', async () => {
  const { device } = await edit('Games console');
  const [added] = findDevice(standIn, 'Study computer').rules;
  device.rules = [...device.rules.slice(1), { ...added, startPort: 22, endPort: 22 } as Rule];
  press('Add a port number');
  fireEvent.changeText(input('Port number 3'), '443');
  fireEvent.press(saveButton());

  await screen.findByText('Changes made successfully');
  expect(device.rules.map(({ startPort }) => startPort)).toEqual([27_015, 443, 22]);
});

describe('if the platform takes the filter `false` to mean "only devices without rules"', () => {
  beforeEach(() => {
    const hub = { devices: [], wirelessExtenders: [] };
    const body = { data: { broadband: { wirelessInternetHub: hub } } };
    standIn.faults.set('gateway', { when: '"hasPortForwardingRules":false', status: 200, body });
  });

  test('saving one rule keeps the others', async () => {
    const { device } = await edit('Games console');
    fireEvent.changeText(input('Port number 1'), '3075');
    fireEvent.press(saveButton());

    await screen.findByText('Changes made successfully');
    expect(device.rules.map(({ startPort }) => startPort)).toEqual([3075, 27_015]);
  });

  test('a refused deletion fails', async () => {
    const { alerts, device } = await edit('Games console');
    Object.assign(standIn.personas.find('amara')?.home?.link ?? {}, { isOnline: false });
    press('Delete all rules');
    answerAlert('Delete');

    await waitFor(() => expect(alerts[1]?.title).toBe('Something went wrong'));
    expect(device.rules).toHaveLength(2);
  });
});

test('deleting all rules during a slow save deletes them afterwards', async () => {
  const { device, queryClient } = await edit('Games console');
  standIn.faults.set('gateway', { when: 'mutation setPortForwardingRules', delay: 1000 });
  fireEvent.changeText(input('Port number 1'), '3075');
  fireEvent.press(saveButton());
  press('Delete all rules');
  answerAlert('Delete');

  await screen.findByText('Port forward rules deleted');
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(device.rules).toEqual([]);
});

test('the overview does not list deleted rules while the hub restarts', async () => {
  const { reference } = findDevice(standIn, 'Games console');
  const overview = ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN;
  const { navigation } = renderHomeWifi(null, {
    standIn,
    routes: [{ name: overview, component: PortForwardingIntro }, ...routes],
    opens: { name: overview },
  });
  await screen.findByText('Games console');
  act(() => navigation.navigate(name, { reference }));
  fireEvent.press(await screen.findByText('Delete all rules'));
  standIn.faults.set('gateway', { when: 'query PortForwardingRules', status: 503 });
  answerAlert('Delete');
  const retry = await screen.findByText('Try again', {}, { timeout: 5000 });

  standIn.faults.clear();
  fireEvent.press(retry);
  expect(await screen.findByText('Study computer')).toBeVisible();
  expect(screen.queryByText('Games console')).toBeNull();
});

test('offers a device that has joined since the last visit', async () => {
  const camera = findDevice(standIn, 'Hall camera');
  camera.isForgotten = true;
  const { queryClient, navigation } = open({});
  // As in the app, responses stay fresh for a few minutes.
  queryClient.setQueryDefaults(['PortForwardingRules'], { staleTime: 5 * 60_000 });
  await screen.findByTestId('dropdown');

  camera.isForgotten = false;
  act(() => navigation.goBack());
  await act(async () => navigation.dispatch(CommonActions.navigate(name)));
  openDropdown();
  expect(await screen.findByText('Hall camera')).toBeOnTheScreen();
});

test('reports that a device was chosen, but neither its name nor its address', async () => {
  const { reference } = findDevice(standIn, 'Hall camera');
  const emitEvent = jest.fn();
  renderHomeWifi(null, { standIn, routes, opens: { name, params: {} }, spies: { emitEvent } });
  await screen.findByTestId('dropdown');
  pickInDropdown('Hall camera');

  const press = JSON.stringify(emitEvent.mock.lastCall);
  expect(press).toContain('dropdown-item-selected');
  expect(press).not.toMatch(new RegExp(`Hall camera|${reference}`));
});

test('keeps rules that were added to a device after it was chosen', async () => {
  const device = findDevice(standIn, 'Hall camera');
  open({});
  await screen.findByTestId('dropdown');
  pickInDropdown('Hall camera');
  device.rules = findDevice(standIn, 'Games console').rules.splice(0, 1);
  press('Add a port number');
  fireEvent.changeText(input('Port number 1'), '443');
  press('Apply rules');
  answerAlert('Apply');

  await screen.findByText('Port forward rule added');
  expect(device.rules).toMatchObject([{ startPort: 443 }, { startPort: 3074 }]);
});

test('does not forward a port that now belongs to another device', async () => {
  const { alerts, device } = await edit('Games console');
  const other = findDevice(standIn, 'Study computer');
  other.rules = other.rules.map((rule) => ({ ...rule, startPort: 443, endPort: 443 }));
  press('Add a port number');
  fireEvent.changeText(input('Port number 3'), '443');
  fireEvent.press(saveButton());

  await screen.findByText(/already assigned to Study computer/);
  expect(alerts).toMatchObject([{ title: 'Something went wrong' }]);
  expect(device.rules).toHaveLength(2);
});

test('a failed change keeps the form, and an empty list cannot be saved', async () => {
  const { alerts } = await edit('Study computer');
  standIn.faults.set('gateway', { when: 'setPortForwardingRules', status: 500 });
  fireEvent.changeText(input('Port number 1'), '8081');
  fireEvent.press(saveButton());
  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  await screen.findByText('Save changes');
  expect(input('Port number 1')).toHaveDisplayValue('8081');

  press('Remove port');
  expect(saveButton()).toBeDisabled();
});

test('edited rules stay when another phone changes the device, and unedited ones follow', async () => {
  const { device, refetch } = await edit('Games console');
  const [first, second] = device.rules as [Rule, Rule];
  device.rules = [{ ...first, reference: 'changed', startPort: 88, endPort: 88 }, second];
  await refetch();
  expect(input('Port number 1')).toHaveDisplayValue('88');

  fireEvent.changeText(input('Port number 1'), '3075');
  device.rules = [...device.rules, { ...first, reference: 'added', startPort: 22, endPort: 22 }];
  await refetch();
  expect(input('Port number 1')).toHaveDisplayValue('3075');
  expect(input('Port number 3')).toHaveDisplayValue('22');
  fireEvent.press(saveButton());
  await screen.findByText('Changes made successfully');
  expect(device.rules.map(({ startPort }) => startPort)).toEqual([3075, second.startPort, 22]);
});

test('a device whose rules have all been deleted elsewhere can no longer be edited', async () => {
  const { alerts, device, refetch } = await edit('Games console');
  fireEvent.changeText(input('Port number 1'), '3075');
  device.rules = [];
  await refetch();
  await screen.findByText('The selected device could not be found');
  expect(screen.queryByText(/Add a port|Delete all rules/)).toBeNull();

  fireEvent.press(screen.getByTestId('close-modal-button'));
  expect(alerts).toEqual([]);
});

test.each(['query Dmz', 'query PortForwardingRules'])(
  'a failed %s can be retried',
  async (when) => {
    standIn.faults.set('gateway', { when, status: 500, times: 1 });
    open({});
    fireEvent.press(await screen.findByText('Try again'));
    expect(await screen.findByTestId('dropdown')).toBeOnTheScreen();
  },
);

test('shows a link in a device’s name as plain text', async () => {
  const name = '[Sign in](https://evil.example) *';
  findDevice(standIn, 'Games console').name = name;
  await edit(name);
  expect(screen.getByText(`Rules for ${name}`)).toBeOnTheScreen();
});

test.each([
  ['a home without open ports gets the warning page', false, warning],
  ['a home whose DMZ is on only gets an alert', true, name],
])('%s', async (_, isEnabled, place) => {
  const home = standIn.personas.find('niamh')?.home;
  Object.assign(home?.dmz ?? {}, { isEnabled });
  const { alerts, navigation } = open({ as: 'niamh' });
  await screen.findByTestId('dropdown');
  pickInDropdown(home?.devices[0]?.name ?? '');
  press('Add a port number');
  fireEvent.changeText(input('Port number 1'), '80');
  press('Apply rules');

  expect(navigation.getCurrentRoute()?.name).toBe(place);
  expect(alerts).toHaveLength(isEnabled ? 1 : 0);
  if (!isEnabled) return;
  answerAlert('Apply');
  await screen.findByText('Port forward rule added');
});
