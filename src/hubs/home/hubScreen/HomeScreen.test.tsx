import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchFirebase } from 'config/remote';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { formatTilesWithPrefix } from 'telemetry/analytics/tiles';
import { Personalised } from 'testing/Personalised';
import { renderInApp } from 'testing/renderInApp';
import { page } from '../../../../stand-in/content/editor';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { StoriesProvider } from '../stories/StoriesProvider';
import { HomeScreen } from './HomeScreen';

let showHeroCarousel = 'false';
afterEach(() => {
  showHeroCarousel = 'false';
});

const Home = () => (
  <Personalised
    answers={{
      showHeroCarousel,
      homeScreenOffers1: '["faster-fibre"]',
      homeScreenOffers2: '["sim-deals"]',
    }}
  >
    <StoriesProvider>
      <HomeScreen />
    </StoriesProvider>
  </Personalised>
);

function openHome(standIn = createStandIn()) {
  // Members of the loyalty programme also see its sections on Home.
  Object.assign(standIn.personas.find('carys')?.loyalty ?? {}, { hasJoined: true });
  const trackHub = jest.fn();
  const app = renderInApp(null, {
    as: 'carys',
    standIn,
    user: { consents: { 'adobe-target': true } },
    routes: [
      { name: ScreenNames.HOME_SCREEN, component: Home },
      { name: ScreenNames.DYNAMIC_HERO },
    ],
    opens: { name: ScreenNames.HOME_SCREEN },
    spies: { trackHub },
  });
  const leaveAndReturn = async () => {
    await act(async () => app.navigation.navigate(ScreenNames.DYNAMIC_HERO));
    await act(async () => app.navigation.goBack());
  };
  return { ...app, trackHub, leaveAndReturn };
}

function withFault(service: string, fault: Fault) {
  const standIn = createStandIn();
  standIn.faults.set(service, fault);
  return standIn;
}

const findTiles = (timeout = 4000) => screen.findByTestId('home-tile-grid', {}, { timeout });

jest.setTimeout(30_000);

test('reports the tiles at each visit, in the order of the screen', async () => {
  const highlight = (id: string, opens: string) => ({ id, type: 'ACTION', cta: { id: opens } });
  const data = {
    customerGuidance: [highlight('BILL', 'view-bill'), highlight('TV', 'tv-checklist')],
    customerActions: [highlight('ESIM', 'install-esim')],
  };
  const standIn = withFault('gateway', {
    when: 'CustomerGuidanceAnd',
    status: 200,
    body: { data },
  });
  const offer = {
    sub_heading: 'Reef Life',
    heading: 'New',
    body: 'Soon',
    picture: 'reef',
  } as const;
  standIn.content.publish(
    page('zuviz3.homePage', { pods: { '.customerOffers': { children: [offer] } } }),
  );

  const { trackHub, leaveAndReturn } = openHome(standIn);
  await findTiles();
  await waitFor(() => expect(trackHub).toHaveBeenCalled(), { timeout: 4000 });
  await leaveAndReturn();

  const [[hub, screenName, { tiles }], ...later] = trackHub.mock.calls;
  expect(later).toEqual([[hub, screenName, { tiles }]]);
  expect(screenName).toBe('main');
  expect(Object.values(formatTilesWithPrefix(hub, tiles))).toEqual([
    'home:hero:default',
    'home:your-updates:p1:bill',
    'home:your-updates:p2:tv',
    'home:vip-tile:vip-tile',
    'home:customer-actions:p1:install-esim',
    'home:home-tile-grid:p1:bill-and-payments',
    'home:home-tile-grid:p2:your-products',
    'home:home-tile-grid:p3:product-settings',
    'home:home-tile-grid:p4:check-your-services',
    'home:home-tile-grid:p5:get-help',
    'home:suggested-for-you-deals:p1:put-your-foot-down',
    'home:suggested-for-you-deals:p2:data-that-rolls-over',
    'home:suggested-for-you-new:p1:reef-life',
    'home:your-vip-rewards:p1:cinema-for-two',
    'home:your-vip-rewards:p2:cup-final',
    'home:your-vip-rewards:p3:friday-coffee',
    'home:your-vip-rewards:p4:early-tickets',
  ]);
});

test.each([
  ['gateway', 'CustomerGuidanceAndActions'],
  ['gateway', 'VipStatus'],
  ['gateway', 'UserProducts'],
  ['content', 'content_header'],
  ['content', 'deeplink_actions'],
  ['content', 'journey'],
])('when the %s request for %s fails, the rest of Home renders', async (service, when) => {
  openHome(withFault(service, { when, status: 500 }));
  await findTiles();
  expect(screen.getByText('Hello Carys')).toBeOnTheScreen();
});

test('a button that editors saved without a key does not affect the other tiles', async () => {
  const key = 'zuviz3.homePage.grid.billsAndPayment';
  const cta = [{ key: null, text: 'New' }, { text: 'Newer' }, { key, text: 'Your bills' }];
  const pod = { type: 'pod', id: '1' };
  const body = {
    data: [{ attributes: { key: 'zuviz3.homePage' }, relationships: { pods: { data: [pod] } } }],
    included: [{ ...pod, attributes: { key, cta } }],
  };
  openHome(withFault('content', { when: 'zuviz3.homePage', status: 200, body }));
  await findTiles();
  expect(screen.getByText('Your bills')).toBeOnTheScreen();
});

test('Home waits for its slides, so that they do not push anything down later', async () => {
  showHeroCarousel = 'true';
  openHome(withFault('content', { when: 'zuviz3.homepage.hero', delay: 1000 }));
  await findTiles();
  expect(screen.getByTestId('home-hero-carousel')).toBeOnTheScreen();
});

test('does not wait long for a slow response, and shows its section when it arrives', async () => {
  openHome(withFault('gateway', { when: 'VipStatus', delay: 7000 }));
  await findTiles(6500);
  expect(screen.queryByText(/Silver/)).toBeNull();
  expect(await screen.findByText(/Silver/, {}, { timeout: 5000 })).toBeOnTheScreen();
});

test.each<[string, Fault]>([
  ['fails', { status: 500 }],
  ['gets no response', { delay: 60_000 }],
])('shows the updates even if the request that decides their place %s', async (_, fault) => {
  remoteValues.show_customer_guidance_feature = true;
  const when = 'query Experiments';
  const { standIn, leaveAndReturn } = openHome(withFault('gateway', { when, ...fault }));
  const updates = await screen.findByTestId('customer-guidance-carousel', {}, { timeout: 9000 });

  standIn.faults.set('gateway', { when, delay: 60_000 });
  await leaveAndReturn();
  expect(updates).toBeOnTheScreen();
});

test('the updates and the assistant follow their settings while Home is open', async () => {
  const switchAll = (isOn: boolean) =>
    Object.assign(remoteValues, {
      show_customer_guidance_feature: isOn,
      feature_flag_show_orvo_assistant_homescreen: isOn,
    });
  const count = () =>
    screen.queryAllByTestId(/^(customer-guidance-carousel|orvo-assistant-button)$/).length;
  switchAll(true);
  const { queryClient } = openHome();
  await waitFor(() => expect([count(), queryClient.isFetching()]).toEqual([2, 0]), {
    timeout: 9000,
  });
  switchAll(false);
  await act(fetchFirebase);
  expect(count()).toBe(0);
  switchAll(true);
  await act(fetchFirebase);
  await waitFor(() => expect(count()).toBe(2));
});

test('shows a missed payment although the updates are switched off', async () => {
  openHome();
  await findTiles();
  expect(await screen.findByText(/missed a payment/)).toBeOnTheScreen();
});

test.each([
  ['gateway', 'UserProfile'],
  ['content', 'zuviz3.homePage'],
])(
  'when the %s request for %s fails, shows an error page with a button that retries',
  async (service, when) => {
    const { standIn } = openHome(withFault(service, { when, status: 500 }));
    const button = await screen.findByRole('button', { name: /try again/i }, { timeout: 4000 });
    standIn.faults.clear();
    fireEvent.press(button);
    expect(await findTiles()).toBeOnTheScreen();
  },
);

test('shouldRefreshUserData refetches once, and Home stays visible', async () => {
  remoteValues.feature_flag_show_stories_homescreen = true;
  const { navigation, queryClient, trackHub } = openHome();
  const grid = await findTiles();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 4000 });
  await waitFor(() => expect(trackHub).toHaveBeenCalled(), { timeout: 4000 });

  await act(async () => navigation.setParams({ shouldRefreshUserData: true }));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 4000 });

  const answers = (name: string) =>
    queryClient.getQueryCache().find({ queryKey: [name], exact: false })?.state.dataUpdateCount;
  const refreshed = ['UserProfile', 'UserProducts', 'CustomerGuidanceAndActions', 'VipRewards'];
  expect([...refreshed, 'ordersData'].map(answers)).toEqual([2, 2, 2, 2, 1]);
  expect(navigation.getCurrentRoute()?.params).toEqual({ shouldRefreshUserData: false });
  expect(grid).toBeOnTheScreen();
  // It is still the same visit.
  expect(trackHub).toHaveBeenCalledTimes(1);
});

test('shows and removes a service alert at the next visit', async () => {
  const { leaveAndReturn, unhandledActions } = openHome();
  await findTiles();
  // On phones, an alert above a customer who is at the top would otherwise appear out of sight.
  expect(
    screen.getByTestId('screen-with-header-scrollview').props.maintainVisibleContentPosition,
  ).toEqual({ minIndexForVisible: 0, autoscrollToTopThreshold: 0 });

  remoteValues.home_screen_alert = '{"heading":"No TV in Wales","url":"/help/servicestatus"}';
  expect(screen.queryByText('No TV in Wales')).toBeNull();
  await leaveAndReturn();
  fireEvent.press(screen.getByText('No TV in Wales'));
  expect(JSON.stringify(unhandledActions)).toContain('/help/servicestatus');

  remoteValues.home_screen_alert = 'All clear';
  await leaveAndReturn();
  expect(screen.getByTestId('service-alert-tile-container')).toBeEmptyElement();
});
