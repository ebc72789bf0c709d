import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchFirebase } from 'config/remote';
import { setTandemPossibleState } from 'core/store/tandemPossibleSlice';
import { ScreenNames } from 'helpers/screens';
import { reportNetworkState } from 'platform/network/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { refetchAll } from 'testing/refetchAll';
import { type Options, renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { MobileScreen } from './MobileScreen';

const site = 'https://www.orvo.example';

async function openHub(options: Options) {
  const app = renderInApp(<MobileScreen />, options);
  await screen.findByTestId('product-settings-utility-tile');
  return app;
}

beforeEach(() => {
  remoteValues.feature_flag_show_native_stashpot_roll_data_screen = true;
  remoteValues.feature_flag_enable_native_seamless_esim_installation = true;
});

const sections = {
  roll: 'native-roll-data',
  view: 'view.data',
  rewards: 'stashpot.rewards',
  handsets: 'mobile-device-carousel',
  swap: 'swap-mobile-banner',
  countdown: 'days-until-data-refresh',
  addSim: 'add-sim-tile',
  fallback: 'fallback-card',
  bill: 'outer-view-mobile-bill-snippet-utility-tile',
};
const listSections = () =>
  Object.entries(sections)
    .flatMap(([name, testID]) => (screen.queryByTestId(testID) ? name : []))
    .join(' ');

test.each([
  ['amara', 'roll rewards handsets swap countdown addSim bill'],
  ['jamie', 'roll rewards countdown addSim bill'],
  ['gwen', 'roll rewards handsets countdown bill'],
  ['rhys', 'view addSim bill'],
  ['cian', 'rewards countdown addSim'],
])('%s sees: %s', async (as, shown) => {
  await openHub({ as });
  expect(listSections()).toBe(shown);
});

test('data is rolled on the web site as soon as the operator switches off the app’s own screen', async () => {
  await openHub({ as: 'amara' });
  remoteValues.feature_flag_show_native_stashpot_roll_data_screen = false;
  await act(fetchFirebase);
  expect(screen.getByTestId('roll.data')).toBeOnTheScreen();
  expect(screen.queryByTestId('native-roll-data')).toBeNull();
});

test('shows the data of each SIM even if the page has no Irish edition', async () => {
  const standIn = createStandIn();
  standIn.content.withdraw('zuviz3.mobile');
  renderInApp(<MobileScreen />, { as: 'cian', standIn });
  expect(await screen.findAllByTestId(/^sim-data-dial-card-container/)).not.toHaveLength(0);
});

const toPage = (path: string) => ({
  name: ScreenNames.WEB_VIEW_MODAL,
  params: { url: site + path },
});
const toMenu = (id: string, simPosition: number, canRollData: boolean) => ({
  params: {
    screen: ScreenNames.SIM_MENU_MODAL,
    params: { sim: { id }, simPosition, hasEnoughDataToRoll: true, canRollData },
  },
});

test.each([
  ['Activate 10GB SIM Item 1 of 7', toPage('/hub/mobile/activate-sim/sim-new-card')],
  [
    'Install Carwyn eSIM Item 2 of 7',
    {
      params: {
        screen: ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN,
        params: { sid: 'sim-carwyn', simPosition: 1 },
      },
    },
  ],
  ['21GB left of 25GB Gwen Item 3 of 7', toMenu('sim-gwen', 2, true)],
  ['Unlimited Reception Item 4 of 7', toPage('/productsettings/mobile/sim/sim-reception')],
  ['restricted SIM Dylan Item 5 of 7', toPage('/productsettings/mobile/sim/sim-dylan')],
  ['Kitchen Item 6 of 7', toMenu('sim-kitchen', 5, false)],
  ['Old van Item 7 of 7', toMenu('sim-van', 6, false)],
])('pressing "%s" opens the right screen', async (label, place) => {
  const { unhandledActions } = await openHub({ as: 'gwen' });
  fireEvent.press(screen.getByLabelText(label));
  expect(unhandledActions).toMatchObject([place]);
});

test('outside the UK, activating a SIM opens another page; without native installation, an eSIM opens its QR code', async () => {
  remoteValues.feature_flag_enable_native_seamless_esim_installation = false;
  const { unhandledActions } = await openHub({ as: 'gwen', user: { locale: 'en-IE' } });
  fireEvent.press(await screen.findByText('Activate 10GB SIM'));
  fireEvent.press(screen.getByText('Install Carwyn eSIM'));
  expect(unhandledActions).toMatchObject([
    toPage('/productsettings/mobile/activate-sim/sim-new-card'),
    { params: { screen: ScreenNames.SEAMLESS_ACTIVATION_QR } },
  ]);
});

const toDevicePage = (path: string) => toPage(`/hub/mobile/device/${path}`);

test('a handset’s URLs contain its position among all devices', async () => {
  const { unhandledActions } = await openHub({ as: 'amara' });
  fireEvent.press(screen.getByText('Ready to swap'));
  for (const card of screen.getAllByTestId('device-carousel-card')) fireEvent.press(card);
  expect(unhandledActions).toMatchObject(['1/my-swap', '1/device', '2/device'].map(toDevicePage));
});

test('handsets open their pages even if the hub’s own page is not published', async () => {
  const standIn = createStandIn();
  standIn.content.withdraw('zuviz3.mobile');
  const { unhandledActions } = renderInApp(<MobileScreen />, { as: 'amara', standIn });
  const cards = await screen.findAllByTestId('device-carousel-card');
  for (const card of cards) fireEvent.press(card);
  expect(unhandledActions).toMatchObject(['1/device', '2/device'].map(toDevicePage));
});

const respondWith = (mobile: object) => ({ status: 200, body: { data: { mobile, me: null } } });

test.each([
  ['fails', { status: 500 }, 'fallback'],
  [
    'lacks its plans',
    respondWith({ plans: null, account: { stashpot: { currentBalance: '2GB' } } }),
    'rewards fallback bill',
  ],
  ['contains no plans', respondWith({ plans: [] }), 'view rewards addSim bill'],
])(
  'when the response %s, the rest of the hub renders, and a refetch shows the SIMs',
  async (_, fault, shown) => {
    const standIn = createStandIn();
    standIn.faults.set('gateway', { when: 'query Mobile', ...fault });
    const { queryClient } = renderInApp(<MobileScreen />, { standIn });
    await waitFor(() => expect(listSections()).toBe(shown), { timeout: 5000 });

    standIn.faults.set('gateway', { when: 'query Mobile', delay: 1000 });
    act(() => void queryClient.refetchQueries({ queryKey: ['Mobile'] }));
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(listSections()).toBe(shown);
    expect(await screen.findByText('Maya')).toBeOnTheScreen();
  },
);

test('the Stashpot section leaves out a balance that is missing', async () => {
  const standIn = createStandIn();
  const plans = [{ dataPlans: [{ baseAllowance: 'Unlimited' }] }];
  standIn.faults.set('gateway', { when: 'query Mobile', ...respondWith({ plans }) });
  await openHub({ as: 'rhys', standIn });
  expect(screen.getByTestId('stashpot-tile')).not.toHaveTextContent(/saved/);
});

test('a SIM whose data could not be read shows no amount, and the other SIMs stay', async () => {
  const standIn = createStandIn();
  const sim = (friendlyName: string, remaining?: string | null, primary = 'IS_ACTIVE') => ({
    friendlyName,
    status: { primary },
    dataPlans: [{ baseAllowance: '10GB', totalAllowance: '10GB' }],
    usage: remaining === undefined ? null : { data: [{ remaining, percentageRemaining: 40 }] },
  });
  const plans = [
    sim('Amara'),
    sim('Maya', '4GB'),
    sim('Tobi', null),
    sim('Old phone', undefined, 'IS_PENDING_CANCEL'),
  ];
  const unread = [
    [0, 'usage'],
    [2, 'usage', 'data', 0, 'remaining'],
    [3, 'usage'],
  ];
  standIn.faults.set('gateway', {
    when: 'query Mobile',
    status: 200,
    body: {
      data: { mobile: { plans } },
      errors: unread.map((path) => ({ message: 'Timed out', path: ['mobile', 'plans', ...path] })),
    },
  });
  await openHub({ standIn });
  for (const label of [
    'data not available Amara Item 1 of 5',
    '4GB left of 10GB Maya Item 2 of 5',
    'data not available Tobi Item 3 of 5',
    'data not available Old phone Item 4 of 5',
  ]) {
    expect(screen.getByLabelText(label)).toBeOnTheScreen();
  }
  expect(screen.queryByText('0GB')).toBeNull();
});

test('a failed refetch hides nothing', async () => {
  const { standIn, queryClient } = await openHub({ as: 'amara' });
  const before = listSections();
  standIn.faults.set('gateway', { status: 500 });
  standIn.faults.set('content', { status: 500 });
  await refetchAll(queryClient);
  expect(listSections()).toBe(before);
});

test('reports each visit once, with its SIMs and handsets', async () => {
  const trackHub = jest.fn();
  await openHub({ as: 'gwen', spies: { trackHub } });

  const named = (...names: string[]) => names.map((analyticsElement) => ({ analyticsElement }));
  const tiles = [
    { key: 'hero', value: { analyticsElement: 'family-sims' } },
    { key: 'more-for-you' },
    {
      key: 'your-sims',
      value: named(
        'sim-tile-1-preactive',
        'install-e-sim-plan-2',
        'sim-tile-3-active',
        'sim-tile-4-active',
        'sim-tile-5-restricted',
        'sim-tile-6-pending-cancel',
        'sim-tile-7-ceased',
      ),
    },
    { key: 'mobile-devices', value: named('handset-tile-1-halden-arc-9-pro') },
  ];
  expect(trackHub.mock.calls).toMatchObject([['mobile', 'main', { tiles }]]);
});

test('the report waits for SIMs that load after the rest of the hub', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'query Mobile', delay: 2000 });
  const trackHub = jest.fn();
  renderInApp(<MobileScreen />, { standIn, spies: { trackHub } });
  await screen.findByTestId('mobile-screen');
  // While the phone is offline, the hub does not wait for its SIMs.
  act(() => reportNetworkState({ type: 'none', isConnected: false, isInternetReachable: false }));
  await screen.findByTestId('product-settings-utility-tile');
  expect(screen.queryByText('Maya')).toBeNull();

  await screen.findByText('Maya', {}, { timeout: 4000 });
  expect(trackHub).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(trackHub.mock.calls)).toContain('sim-tile-1-active');
});

test.each([
  ['fails', { status: 400 }],
  ['lacks the SIMs', respondWith({ plans: null })],
])('if the first response %s, the visit is reported again with the SIMs', async (_, fault) => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'query Mobile', ...fault });
  const trackHub = jest.fn();
  const { queryClient } = renderInApp(<MobileScreen />, { standIn, spies: { trackHub } });
  await waitFor(() => expect(trackHub).toHaveBeenCalled(), { timeout: 4000 });
  await refetchAll(queryClient);
  expect(trackHub).toHaveBeenCalledTimes(1);

  standIn.faults.clear();
  await refetchAll(queryClient);
  await refetchAll(queryClient);
  expect(trackHub).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(trackHub.mock.lastCall)).toContain('sim-tile-1-active');
});

test.each([
  ['carys', 'Already with Orvo Mobile?', 'Check the coverage where you live'],
  ['niamh', 'Check the coverage where you live', 'Already with Orvo Mobile?'],
])('%s has no mobile and sees the sales page for her country', async (as, shown, hidden) => {
  const { store, unhandledActions } = renderInApp(<MobileScreen />, { as });
  await screen.findByText(shown);
  expect(screen.queryByText(hidden)).toBeNull();

  fireEvent.press(screen.getByText('See the deal'));
  act(() => void store.dispatch(setTandemPossibleState({ hasPurchasedDeal: true })));
  fireEvent.press(screen.getByText('Shop accessories'));
  expect(unhandledActions).toMatchObject([
    { params: { title: 'Mobile deals', monitorMobileDealPurchase: true } },
    { params: { title: 'Mobile accessories' } },
  ]);
});

test('a customer who has bought a deal, but leaves again later, can buy another one', async () => {
  const standIn = createStandIn();
  const { store, queryClient } = renderInApp(<MobileScreen />, { standIn, as: 'niamh' });
  await screen.findByText('See the deal');
  act(() => void store.dispatch(setTandemPossibleState({ hasPurchasedDeal: true })));
  expect(screen.getByText('Shop accessories')).toBeOnTheScreen();

  for (const mobile of [true, false]) {
    Object.assign(standIn.personas.find('niamh')?.me.portfolio ?? {}, { mobile });
    await refetchAll(queryClient);
  }
  expect(await screen.findByText('See the deal')).toBeOnTheScreen();
});
