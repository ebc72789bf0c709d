import { act, screen, waitFor } from '@testing-library/react-native';
import { healQueries } from 'core/gateway/cache/healQueries';
import { pause } from 'helpers/pause';
import { ScreenNames } from 'helpers/screens';
import { Text } from 'react-native';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { renderInApp } from 'testing/renderInApp';
import { withHomeWifi } from 'testing/withHomeWifi';
import { createStandIn, type StandIn } from '../../../../../stand-in/createStandIn';
import { useCorvContext, useHubPage } from '.';
import { CorvaneProvider } from './CorvaneProvider';
import type { CorvContextValue } from './useCorvContext';

let home: CorvContextValue;
let page: ReturnType<typeof useHubPage>;

function Reader() {
  home = useCorvContext();
  page = useHubPage({ isInTab: true });
  return !page.frame.isLoading && <Text>Settled</Text>;
}

async function open(as: string, standIn?: StandIn) {
  const app = renderHomeWifi(<Reader />, { as, standIn });
  await screen.findByText('Settled');
  return app;
}

const disconnected = () => home.disconnectedDevices.map(({ displayName }) => displayName);

test('with the Wi-Fi pack, loads the profiles and lists pods that are not registered yet', async () => {
  await open('amara');
  expect(home.profiles.map(({ displayName }) => displayName)).toEqual(['Amara', 'Tobi', 'Maya']);
  await waitFor(() =>
    expect(home.unregisteredExtenders).toMatchObject([{ serialNumber: 'AS71A20E93' }]),
  );
});

test('without the Wi-Fi pack, sends the query that leaves out the profiles', async () => {
  await open('carys');
  expect(home.corvQueryKey).toEqual(['BroadbandHub']);
  expect(home.connectedDevices).not.toEqual([]);
  expect(home.profiles).toEqual([]);
});

test('a removed device disappears at once, and returns if the next response still includes it', async () => {
  await open('amara');
  const printer = home.disconnectedDevices.find(({ name }) => name === 'Printer');
  act(() => home.forgetDevice(printer?.reference ?? ''));
  expect(disconnected()).not.toContain('Printer');

  await act(page.refresh);
  await waitFor(() => expect(disconnected()).toContain('Printer'));
});

test('an open page refetches the hub when a pause ends', async () => {
  const { standIn } = await open('amara');
  const end = Date.now() + 1500;
  findDevice(standIn, 'Printer').pause = { end };
  await act(page.refresh);
  await waitFor(() => expect(home.corvQuery.dataUpdatedAt).toBeGreaterThanOrEqual(end), {
    timeout: 5000,
  });
});

test.each([
  ['fails', { status: 500 }],
  ['sends no hub', { status: 200, body: { data: { broadband: { wirelessInternetHub: null } } } }],
])(
  'an open form stays as it is while the app waits for an offline hub, even if the platform %s',
  async (_, fault) => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
    const standIn = createStandIn();
    const { link } = standIn.personas.find('amara')?.home ?? {};
    Object.assign(link ?? {}, { isOnline: false });
    const { queryClient } = await open('amara', standIn);
    const stopHealing = healQueries(queryClient);
    const passMinute = () => act(() => jest.advanceTimersByTimeAsync(60_000));

    standIn.faults.set('gateway', { ...fault, when: 'BroadbandHub' });
    await passMinute();
    expect([page.frame.isError, home.hub?.isOffline]).toEqual([false, true]);

    standIn.faults.clear();
    Object.assign(link ?? {}, { isOnline: true });
    await passMinute();
    expect(home.hub?.isOffline).toBe(false);
    stopHealing();
    jest.useRealTimers();
  },
);

test('a hidden page refetches the hub when it is opened again after a pause has ended', async () => {
  const standIn = createStandIn();
  const end = Date.now() + 2000;
  findDevice(standIn, 'Printer').pause = { end };
  const { navigation, queryClient } = renderInApp(
    <CorvaneProvider>
      <Reader />
    </CorvaneProvider>,
    {
      as: 'amara',
      standIn,
      routes: [{ name: ScreenNames.WEB_VIEW_MODAL }],
      surround: withHomeWifi,
    },
  );
  queryClient.setDefaultOptions({ queries: { staleTime: Infinity, gcTime: Infinity } });
  await screen.findByText('Settled');
  act(() => navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
  await act(() => pause(end - Date.now()));
  const { dataUpdatedAt } = home.corvQuery;
  act(() => navigation.goBack());
  await waitFor(() => expect(home.corvQuery.dataUpdatedAt).toBeGreaterThan(dataUpdatedAt));
});

test('refetches a stale hub when the customer moves between pages of the same tab', async () => {
  const routes = [{ name: ScreenNames.CORV_DEVICES_HOME_SCREEN, component: Reader }];
  const { navigation, queryClient } = renderHomeWifi(<Reader />, { as: 'amara', routes });
  await screen.findByText('Settled');

  for (const move of [() => navigation.navigate(routes[0]?.name as never), navigation.goBack]) {
    const { dataUpdatedAt } = home.corvQuery;
    act(() => void queryClient.invalidateQueries({ refetchType: 'none' }));
    act(move);
    await waitFor(() => expect(home.corvQuery.dataUpdatedAt).toBeGreaterThan(dataUpdatedAt));
  }
});

test('an unchanged response keeps the same hub object', async () => {
  await open('carys');
  const { hub, corvQuery } = home;
  const { dataUpdatedAt } = corvQuery;
  await act(page.refresh);
  await waitFor(() => expect(home.corvQuery.dataUpdatedAt).not.toBe(dataUpdatedAt));
  expect(home.hub).toBe(hub);
});

test('a failed refetch is an error even if an earlier response is cached, until a retry succeeds', async () => {
  const { standIn } = await open('amara');
  standIn.faults.set('gateway', { status: 500, when: 'BroadbandHub', times: 1 });
  await act(page.refresh);
  await waitFor(() => expect(page.frame.isError).toBe(true));
  expect(page.hub).toBeDefined();

  await act(page.frame.retry);
  await waitFor(() => expect(page.frame.isError).toBe(false));
});

test('a response without a hub is an error', async () => {
  const standIn = createStandIn();
  const body = { data: { broadband: { wirelessInternetHub: null } } };
  standIn.faults.set('gateway', { status: 200, body, when: 'BroadbandHub' });
  await open('amara', standIn);
  expect([home.corvQuery.isSuccess, page.frame.isError]).toEqual([true, true]);
});

test('never requests a hub that is not activated, not even on retry', async () => {
  await open('priya');
  await act(page.frame.retry);
  expect(page.frame.isError).toBe(true);
  expect(home.corvQuery).toMatchObject({ dataUpdatedAt: 0, errorUpdatedAt: 0 });
});

test('a retry loads the hub if the platform failed when the app started', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { status: 500, when: 'corvActivated' });
  await open('amara', standIn);
  expect(page.frame.isError).toBe(true);

  standIn.faults.clear();
  await act(page.frame.retry);
  await waitFor(() => expect(page.hub).toBeDefined());
});
