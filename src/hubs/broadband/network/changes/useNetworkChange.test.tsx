import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useDeviceRenameMutation } from 'core/operations/homeWifi/deviceRename.generated';
import { incrementSignInNumber } from 'core/session/signInNumber';
import { ScreenNames } from 'helpers/screens';
import { Button, Text } from 'react-native';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { useCorvContext } from '../provider';
import { steps, useNetworkChange } from '.';

const modal = ScreenNames.CORV_DEVICE_RENAME_MODAL;
const afterRefetch = jest.fn();

function RenamePrinter() {
  const { hub, corvQueryKey } = useCorvContext();
  const rename = useNetworkChange(useDeviceRenameMutation, {
    isMade: (latest, sent) => latest.findDeviceBy(sent.reference)?.name === sent.name,
    onSuccess: [
      steps.refetchHub,
      ({ queryClient, variables }) => {
        const answers = queryClient.getQueriesData({ queryKey: corvQueryKey });
        afterRefetch(JSON.stringify(answers).includes(variables.name));
      },
      steps.goBack,
      steps.toast('Renamed'),
    ],
  });
  const reference = hub?.devices.findBy('name', 'Printer')?.reference;
  if (rename.isPending) return <Text>Saving</Text>;
  if (hub?.devices.findBy('name', 'Inky')) return <Text>Inky</Text>;
  return (
    reference && <Button title="Save" onPress={() => rename.mutate({ reference, name: 'Inky' })} />
  );
}

async function open() {
  afterRefetch.mockClear();
  const app = renderHomeWifi(null, {
    routes: [{ name: modal, component: RenamePrinter }, { name: ScreenNames.CORV_DMZ_SCREEN }],
    opens: { name: modal },
  });
  await screen.findByText('Save');
  return { ...app, place: () => app.navigation.getCurrentRoute()?.name };
}

afterEach(() => onlineManager.setOnline(true));

test('each step waits for the one before it', async () => {
  const { alerts, place } = await open();
  fireEvent.press(screen.getByText('Save'));

  await screen.findByText('Renamed');
  expect(afterRefetch.mock.calls).toEqual([[true]]);
  expect(place()).not.toBe(modal);
  expect(alerts).toEqual([]);
});

test('a double press makes one change', async () => {
  await open();
  const save = screen.getByText('Save');
  fireEvent.press(save);
  fireEvent.press(save);

  await screen.findByText('Renamed');
  expect(afterRefetch).toHaveBeenCalledTimes(1);
});

test('does not navigate back if the customer has already left the screen', async () => {
  const { navigation, place } = await open();
  fireEvent.press(screen.getByText('Save'));
  act(() => navigation.navigate(ScreenNames.CORV_DMZ_SCREEN));

  await screen.findByText('Renamed');
  expect(place()).toBe(ScreenNames.CORV_DMZ_SCREEN);
});

test.each([
  ['that the server rejects', { status: 200, body: { errors: [{ message: 'No' }] } }, true],
  ['without a network', { drop: true }, false],
])('a change %s shows one alert and skips the success steps', async (_, fault, isOnline) => {
  const { standIn, alerts, place } = await open();
  standIn.faults.set('gateway', fault);
  onlineManager.setOnline(isOnline);
  fireEvent.press(screen.getByText('Save'));

  await waitFor(() => expect(alerts).toHaveLength(1));
  await screen.findByText('Save');
  expect(alerts).toMatchObject([{ title: 'Something went wrong', buttons: [{ text: 'Close' }] }]);
  expect(afterRefetch).not.toHaveBeenCalled();
  expect(place()).toBe(modal);
});

test('a change whose response is lost still succeeds', async () => {
  const { standIn, alerts } = await open();
  standIn.faults.set('gateway', { when: 'DeviceRename', dropAnswer: true });
  fireEvent.press(screen.getByText('Save'));

  await screen.findByText('Renamed');
  expect(alerts).toEqual([]);
});

test.each([
  ['success', {}],
  ['failure', { status: 500 }],
])('the next customer sees nothing of a late %s', async (_, fault) => {
  const { standIn, alerts } = await open();
  standIn.faults.set('gateway', { ...fault, delay: 300 });
  fireEvent.press(screen.getByText('Save'));
  await screen.findByText('Saving');
  incrementSignInNumber();

  await screen.findByText('Save');
  expect(screen.queryByText('Renamed')).toBeNull();
  expect(alerts).toEqual([]);
});
