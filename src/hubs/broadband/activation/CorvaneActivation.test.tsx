import { focusManager, onlineManager } from '@tanstack/react-query';
import { act, screen, waitFor } from '@testing-library/react-native';
import { fetchFirebase } from 'config/remote';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useCheckHubInPortfolioQuery } from 'core/operations/homeWifi/checkHubInPortfolio.generated';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { withHomeWifi } from 'testing/withHomeWifi';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { arrangeHome } from '../../../../stand-in/homeWifi/arrangeHome';
import { CorvaneActivation } from './CorvaneActivation';

/** What `useCorvane` returned at each render of the app. */
let renders: ReturnType<typeof useCorvane>[] = [];

function App() {
  renders.push(useCorvane());
  return <Text>The app</Text>;
}

function start(as: string, { fault = {}, remote = {} }: { fault?: Fault; remote?: object } = {}) {
  const standIn = createStandIn();
  standIn.faults.set('gateway', fault);
  const gate = withHomeWifi(<App />);
  Object.assign(remoteValues, remote);
  const app = renderInApp(gate, { as, standIn });
  return { ...app, requests: () => app.asked.filter((path) => path.includes('gateway')).length };
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  renders = [];
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
});
afterEach(() => {
  jest.useRealTimers();
  onlineManager.setOnline(true);
  focusManager.setFocused(undefined);
});

test.each([
  ['amara', {}, 2, { isCorvaneCustomer: true, isHubReady: true, hasWifiPack: true }],
  ['carys', {}, 2, { isCorvaneCustomer: true, isHubReady: true, hasWifiPack: false }],
  ['priya', {}, 2, { isCorvaneCustomer: true, isHubReady: false }],
  ['owen', {}, 1, { hubInPortfolio: false }],
  ['niamh', { feature_flag_enable_roi_ztr40: false }, 1, { hubInPortfolio: false }],
  ['amara', { feature_flag_corvane: false }, 0, { hubInPortfolio: null }],
])(
  '%s with %j: the app renders after %i requests, when everything is known',
  async (as, remote, count, known) => {
    const { requests } = start(as, { remote });
    await screen.findByText('The app');
    expect(renders[0]).toMatchObject(known);
    expect(requests()).toBe(count);
  },
);

const Gate = () => (
  <CorvaneActivation>
    <App />
  </CorvaneActivation>
);

test('sends nothing while the home Wi-Fi is switched off, even if responses are cached', async () => {
  remoteValues.feature_flag_corvane = false;
  const routes = [{ name: ScreenNames.HOME_SCREEN, component: Gate }];
  const { asked, navigation, queryClient } = renderInApp(null, { routes });
  // From the last run of the app, when the home Wi-Fi was on.
  const products = [{ reference: 'HUB_NOVA', status: 'ACTIVE' }];
  const queryKey = useCheckHubInPortfolioQuery.getKey({});
  queryClient.setQueryData(queryKey, { me: { portfolio: { products } } });

  act(() => navigation.navigate(ScreenNames.HOME_SCREEN));
  await pass(1000);
  expect(renders.at(-1)).toMatchObject({ hubInPortfolio: null, isHubReady: false });
  expect(asked).toEqual([]);
});

test('finds the hub if the remote settings arrive only after the app has opened', async () => {
  start('amara', { remote: { feature_flag_corvane: false } });
  expect(screen.getByText('The app')).toBeOnTheScreen();
  remoteValues.feature_flag_corvane = true;
  await act(fetchFirebase);
  await waitFor(() => expect(renders.at(-1)).toMatchObject({ isHubReady: true }));
  expect(screen.getByText('The app')).toBeOnTheScreen();
});

test('finds an Irish hub as soon as the operator enables the home Wi-Fi in Ireland', async () => {
  start('niamh', { remote: { feature_flag_enable_roi_ztr40: false } });
  await screen.findByText('The app');
  for (const isEnabled of [true, false]) {
    remoteValues.feature_flag_enable_roi_ztr40 = isEnabled;
    await act(fetchFirebase);
    await waitFor(() => expect(renders.at(-1)).toMatchObject({ isCorvaneCustomer: isEnabled }));
  }
});

test.each(['CheckHubInPortfolio', 'corvActivated'])('the app opens if %s fails', async (when) => {
  start('amara', { fault: { status: 503, when } });
  await screen.findByText('The app');
  expect(renders[0]?.isHubReady).toBe(false);
});

test('the app opens immediately without a network', () => {
  onlineManager.setOnline(false);
  start('amara');
  expect(screen.getByText('The app')).toBeOnTheScreen();
});

test('waits five seconds for a slow platform, and late responses do not hide the app again', async () => {
  start('amara', { fault: { delay: 6000 } });
  await pass(4900);
  expect(screen.queryByText('The app')).toBeNull();
  await pass(100);
  expect(screen.getByText('The app')).toBeOnTheScreen();

  await waitFor(() => expect(renders.at(-1)?.hubInPortfolio).toBe(true), { timeout: 5000 });
  expect(screen.getByText('The app')).toBeOnTheScreen();
  await waitFor(() => expect(renders.at(-1)?.isHubReady).toBe(true), { timeout: 10_000 });
});

describe('while a hub activates', () => {
  async function activate(as = 'priya') {
    const app = start(as);
    // As in the app, responses stay fresh for a few minutes.
    app.queryClient.setQueryDefaults(['corvActivated'], { staleTime: 5 * 60_000 });
    await screen.findByText('The app');
    act(() => void app.store.dispatch(actions.startActivationTimer()));
    return app;
  }

  test('polls every minute until the hub is ready, and then refetches what Home suggests and the service status', async () => {
    const { requests, persona, queryClient } = await activate();
    const outdated = [['CustomerGuidanceAndActions'], ['ServiceChecker']];
    for (const key of outdated) queryClient.setQueryData(key, 'Plug in your hub');
    const areStale = () => outdated.map((key) => queryClient.getQueryState(key)?.isInvalidated);
    await pass(59_000);
    expect(requests()).toBe(2);
    expect(areStale()).toEqual([false, false]);
    arrangeHome(persona.home, { isActivated: true });
    await waitFor(() => expect(renders.at(-1)?.isHubReady).toBe(true), { timeout: 5000 });
    expect(areStale()).toEqual([true, true]);
    await pass(180_000);
    expect(requests()).toBe(3);
  });

  test('finds a hub that is added to the portfolio late', async () => {
    const { persona } = await activate('owen');
    persona.me.portfolio?.products?.push({ reference: 'HUB_NOVA', status: 'ACTIVE' });
    await pass(60_000);
    await waitFor(() => expect(renders.at(-1)?.hubInPortfolio).toBe(true), { timeout: 5000 });
  });

  test('stops polling after half an hour, and refetches when the customer returns to the app', async () => {
    const { requests, queryClient, persona } = await activate();
    jest.setSystemTime(Date.now() + 28.5 * 60_000);
    await pass(60_000);
    await waitFor(() => expect([requests(), queryClient.isFetching()]).toEqual([3, 0]));
    await pass(180_000);
    expect(requests()).toBe(3);

    arrangeHome(persona.home, { isActivated: true });
    act(() => focusManager.setFocused(false));
    act(() => focusManager.setFocused(true));
    await waitFor(() => expect(renders.at(-1)?.isHubReady).toBe(true), { timeout: 5000 });
  });
});
