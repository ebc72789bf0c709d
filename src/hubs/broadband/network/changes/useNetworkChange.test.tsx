import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useDeviceRenameMutation } from 'core/operations/homeWifi/deviceRename.generated';
import { endSignIn } from 'core/session/currentSignIn';
import { pause } from 'helpers/pause';
import { ScreenNames } from 'helpers/screens';
import { NEXT_LOOK } from 'helpers/timeLimits';
import { Button, Text } from 'react-native';
import { findDevice } from 'testing/findDevice';
import { loseResult } from 'testing/loseResult';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import type { Hub } from '../model';
import { useCorvContext } from '../provider';
import { steps, useNetworkChange } from '.';

jest.mock('helpers/timeLimits', () => ({
  ...jest.requireActual('helpers/timeLimits'),
  LONGEST_AFTERMATH: 0,
  LONGEST_DELAY: 2000,
  NEXT_LOOK: 500,
}));

const modal = ScreenNames.CORV_DEVICE_RENAME_MODAL;
const afterRefetch = jest.fn();

/** Adds a number to the printer's name. Like all pages, shows an error if the hub query has failed. */
function NumberPrinter() {
  const { hub, corvQuery, corvQueryKey } = useCorvContext();
  const reference = hub?.devices.findBy('type', 'PRINTER')?.reference ?? '';
  const rename = useNetworkChange({
    name: `name of ${reference}`,
    failure: 'We couldn’t rename the printer',
    send: useDeviceRenameMutation().mutateAsync,
    apply(latest: Hub, suffix: string) {
      const name = latest.findDeviceBy(reference)?.name ?? '';
      return name.endsWith(suffix) ? undefined : { reference, name: name + suffix };
    },
    isMade: (latest, sent) => latest.findDeviceBy(reference)?.name === sent.name,
    onSuccess: [
      ({ queryClient, sent }) => {
        const answers = queryClient.getQueriesData({ queryKey: corvQueryKey });
        afterRefetch(JSON.stringify(answers).includes(sent?.name ?? ''));
      },
      steps.goBack,
      steps.toast('Renamed'),
    ],
  });
  if (corvQuery.isError) return <Text>Error</Text>;
  if (rename.isPending) return <Text>Saving</Text>;
  return reference !== '' && <Button title="Save" onPress={() => rename.mutate(' 2')} />;
}

async function open() {
  afterRefetch.mockClear();
  const standIn = createStandIn();
  const app = renderHomeWifi(null, {
    standIn,
    routes: [{ name: modal, component: NumberPrinter }, { name: ScreenNames.CORV_DMZ_SCREEN }],
    opens: { name: modal },
  });
  await screen.findByText('Save');
  return {
    ...app,
    printer: findDevice(standIn, 'Printer'),
    place: () => app.navigation.getCurrentRoute()?.name,
    readCache: () => JSON.stringify(app.queryClient.getQueriesData({})),
  };
}

afterEach(() => onlineManager.setOnline(true));

test('each step waits for the one before it', async () => {
  const { alerts, place, printer } = await open();
  fireEvent.press(screen.getByText('Save'));

  await screen.findByText('Renamed');
  expect(afterRefetch.mock.calls).toEqual([[true]]);
  expect([printer.name, place(), alerts]).toEqual(['Printer 2', 'test.screen', []]);
});

test('the steps wait until the platform shows the change, which can be late', async () => {
  const { printer } = await open();
  let shownName = 'Printer';
  Object.defineProperty(printer, 'name', { get: () => shownName, set: () => {} });
  fireEvent.press(screen.getByText('Save'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(afterRefetch).not.toHaveBeenCalled();

  shownName = 'Printer 2';
  await screen.findByText('Renamed', {}, { timeout: 3000 });
  expect(afterRefetch.mock.calls).toEqual([[true]]);
});

test('a change that the platform shows even later soon appears on the open page', async () => {
  const { printer, readCache } = await open();
  let shownName = 'Printer';
  Object.defineProperty(printer, 'name', { get: () => shownName, set: () => {} });
  fireEvent.press(screen.getByText('Save'));
  await screen.findByText('Renamed', {}, { timeout: 4000 });
  await act(() => pause(NEXT_LOOK * 3));
  expect(readCache()).not.toContain('Printer 2');
  shownName = 'Printer 2';
  await waitFor(() => expect(readCache()).toContain('Printer 2'));
});

test.each([
  ['the current data instead of the cached data', 'Inky', 'Inky 2'],
  ['nothing if another phone has already made it', 'Inky 2', 'Inky 2'],
])('a change edits %s', async (_, current, changed) => {
  const { printer } = await open();
  printer.name = current;
  fireEvent.press(screen.getByText('Save'));

  await screen.findByText('Renamed');
  expect(printer.name).toBe(changed);
});

test.each([
  ['the server rejects it', 'mutation', { status: 200, body: { errors: [{ message: 'No' }] } }],
  ['the server responds with `false`', 'mutation', { status: 200, body: { data: { a: false } } }],
  ['the current data fails to load', 'query BroadbandHub', { status: 500 }],
  ['the phone is offline', 'mutation', undefined],
])('shows one alert and skips the success steps if %s', async (_, when, fault) => {
  const { standIn, alerts, place, printer } = await open();
  if (fault) standIn.faults.set('gateway', { ...fault, when });
  else onlineManager.setOnline(false);
  fireEvent.press(screen.getByText('Save'));

  await waitFor(() => expect(alerts).toHaveLength(1));
  expect(alerts).toMatchObject([{ title: 'Something went wrong', buttons: [{ text: 'Close' }] }]);
  expect([printer.name, place(), afterRefetch.mock.calls]).toEqual(['Printer', modal, []]);
});

test('screens show the change later if the phone goes offline before the refetch', async () => {
  const { standIn, queryClient, readCache } = await open();
  // As in the app, where a response is not stale at once.
  queryClient.setDefaultOptions({ queries: { staleTime: Infinity } });
  standIn.faults.set('gateway', { when: 'mutation', delay: 1000 });
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(queryClient.isMutating()).toBe(2));
  act(() => onlineManager.setOnline(false));
  await screen.findByText('Renamed');
  expect(afterRefetch.mock.calls).toEqual([[false]]);

  act(() => onlineManager.setOnline(true));
  await waitFor(() => expect(readCache()).toContain('Printer 2'));
});

test('after an unknown result, an open page soon shows whether the change was made', async () => {
  const { standIn, readCache } = await open();
  await loseResult(standIn, 'mutation', () => fireEvent.press(screen.getByText('Save')));
  expect(readCache()).not.toContain('Printer 2');
  await waitFor(() => expect(readCache()).toContain('Printer 2'));
});

test('if the platform is still down then, the open page stays, and shows the change later', async () => {
  const { standIn, readCache } = await open();
  await loseResult(standIn, 'mutation', () => fireEvent.press(screen.getByText('Save')));
  standIn.faults.set('gateway', { when: 'query', status: 503, times: 2 });
  await pause(NEXT_LOOK * 2);
  expect(standIn.faults.list()).toMatchObject({ gateway: { times: 1 } });
  expect(screen.getByText('Save')).toBeTruthy();

  standIn.faults.clear();
  await waitFor(() => expect(readCache()).toContain('Printer 2'));
});

test('an unknown result makes only the hub stale, and nothing that other hubs show', async () => {
  const { standIn, queryClient } = await open();
  await loseResult(standIn, 'mutation', () => fireEvent.press(screen.getByText('Save')));
  const stale = queryClient
    .getQueryCache()
    .findAll({ predicate: ({ state }) => state.isInvalidated });
  expect(stale.map(({ queryKey }) => queryKey[0])).toEqual(['BroadbandHubWithWifiAmple']);
});

test('names the change if it fails after the customer has left the screen', async () => {
  const { standIn, alerts, navigation, place } = await open();
  standIn.faults.set('gateway', { when: 'mutation', status: 500, delay: 1000 });
  fireEvent.press(screen.getByText('Save'));
  act(() => navigation.navigate(ScreenNames.CORV_DMZ_SCREEN));

  await waitFor(() => expect(alerts).toMatchObject([{ title: 'We couldn’t rename the printer' }]));
  expect(place()).toBe(ScreenNames.CORV_DMZ_SCREEN);
});

test.each([
  ['success', {}],
  ['failure', { status: 500 }],
])('the next customer sees nothing of a late %s', async (_, fault) => {
  const { standIn, alerts } = await open();
  standIn.faults.set('gateway', { ...fault, delay: 1000 });
  fireEvent.press(screen.getByText('Save'));
  await screen.findByText('Saving');
  act(endSignIn);

  await waitFor(() => expect(screen.queryByText('Saving')).not.toBeOnTheScreen());
  expect(screen.queryByText('Renamed')).toBeNull();
  expect(alerts).toEqual([]);
});
