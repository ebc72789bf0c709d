import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { claimedReward } from 'config/copy/vip';
import { DynamicArticleScreen, DynamicTextViewScreen } from 'content/dynamic/screens';
import { endSignIn } from 'core/session/currentSignIn';
import { type Route, RouteStack, toDestination } from 'design/navigation';
import { EventError } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { shownAlerts } from 'platform/alert/memory';
import { jar } from 'platform/cookies/memory';
import { digest } from 'platform/digest';
import { remoteValues } from 'platform/remoteConfig/memory';
import { DeviceEventEmitter } from 'react-native';
import { playWebPage, site } from 'testing/playWebPage';
import { renderInApp } from 'testing/renderInApp';
import { swipe } from 'testing/swipe';
import { WebViewModal } from 'webPages/screens/WebViewModal';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { DynamicVIPRewardScreen, VipDeepLinkScreen } from './screens';

// Unknown results are reported at once.
jest.mock('helpers/timeLimits', () => ({
  ...jest.requireActual('helpers/timeLimits'),
  LONGEST_AFTERMATH: 0,
}));

const Nothing = () => null;

const plain = ScreenNames.DYNAMIC_VIPREWARD;
const withGroups = ScreenNames.VIP_REWARD_SCREEN;
const partner = 'https://vip.stretch.example/orvo';
const gift = { id: 'film_to_keep' };

const shared: Route[] = [
  { name: plain, component: DynamicVIPRewardScreen },
  { name: withGroups, component: VipDeepLinkScreen },
  { name: ScreenNames.DYNAMIC_TEXTVIEW, component: DynamicTextViewScreen },
];
const inTab: Route[] = [{ name: ScreenNames.HOME_SCREEN, component: Nothing }, ...shared];
const Home = () => <RouteStack routes={inTab} />;
const { Navigator, Screen } = createBottomTabNavigator();
const Tabs = () => (
  <Navigator tabBar={() => null} screenOptions={{ headerShown: false }}>
    <Screen name={ScreenNames.HOME_NAVIGATOR} component={Home} />
  </Navigator>
);
const Modals = () => <RouteStack routes={shared} />;
const routes: Route[] = [
  ...shared,
  { name: ScreenNames.TAB_NAVIGATOR, component: Tabs },
  { name: ScreenNames.MODAL_NAVIGATOR, component: Modals },
  { name: ScreenNames.DYNAMIC_ARTICLE_DEEPLINK, component: DynamicArticleScreen },
  { name: ScreenNames.WEB_VIEW_MODAL, component: WebViewModal },
];

const toHome = (screen: string, params: object) => ({
  screen: ScreenNames.HOME_NAVIGATOR,
  params: { screen, params, initial: false },
});

function open(name: string, params?: object, fault?: [service: string, Fault]) {
  const standIn = createStandIn();
  if (fault) standIn.faults.set(...fault);
  const spies = { trackScreen: jest.fn(), emitEvent: jest.fn() };
  return { ...renderInApp(null, { standIn, routes, opens: { name, params }, spies }), ...spies };
}

const findPage = async () => (await playWebPage()).getFrame().uri;
const findClaim = () => screen.findByText('Accept terms & conditions');

beforeEach(() => {
  jar.clear();
  shownAlerts.length = 0;
  Object.assign(remoteValues, { allowed_hosts: ['orvo.example', 'stretch.example'] });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['above the tabs', plain, gift, 'test.screen'],
  ['inside a tab', ScreenNames.TAB_NAVIGATOR, toHome(withGroups, gift), ScreenNames.HOME_SCREEN],
  [
    'as a modal',
    ScreenNames.MODAL_NAVIGATOR,
    { screen: plain, params: { ...gift, modal: 'true' } },
    'test.screen',
  ],
])('a reward %s shows its terms, and closes with "Got it"', async (_, name, params, beneath) => {
  const { navigation, persona, trackScreen } = open(name, params);
  fireEvent.press(await screen.findByText('View terms & conditions'));
  expect(screen.getByText(/one film for each account/)).toBeOnTheScreen();
  expect(trackScreen.mock.calls).toEqual([['dynamicVIPReward.screen.FILM_TO_KEEP']]);
  act(() => navigation.goBack());

  fireEvent.press(await findClaim());
  fireEvent.press(await screen.findByText('Got it'));
  expect(persona.claimedRewards).toContain('FILM_TO_KEEP');
  expect(navigation.getCurrentRoute()?.name).toBe(beneath);
});

test.each<Fault>([{ status: 500 }, { status: 200, body: { data: { claimLoyaltyReward: null } } }])(
  'a claim with the response %j shows an alert and keeps the reward open',
  async (fault) => {
    const { navigation } = open(plain, gift, ['gateway', { when: 'ClaimReward', ...fault }]);
    fireEvent.press(await findClaim());
    await waitFor(() => expect(shownAlerts).toHaveLength(1));
    expect(navigation.getCurrentRoute()?.name).toBe(plain);
  },
);

test('the button shows that a claim is in progress', async () => {
  open(plain, gift, ['gateway', { when: 'ClaimReward', delay: 1000 }]);
  fireEvent.press(await findClaim());
  const claim = { name: 'Accept terms & conditions', busy: true };
  expect(await screen.findByRole('button', claim)).toBeOnTheScreen();
});

test.each([
  ['above the tabs', plain, gift],
  ['as a modal', ScreenNames.MODAL_NAVIGATOR, { screen: plain, params: gift }],
])(
  'shows that the claim of a reward %s has succeeded, above the screen to which the customer has gone on',
  async (_, name, params) => {
    const { navigation } = open(name, params, ['gateway', { when: 'ClaimReward', delay: 1000 }]);
    fireEvent.press(await findClaim());
    act(() => navigation.goBack());
    act(() => navigation.dispatch(StackActions.push(ScreenNames.DYNAMIC_TEXTVIEW)));
    fireEvent.press(await screen.findByText('Got it'));
    expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.DYNAMIC_TEXTVIEW);
  },
);

test.each<Fault>([{}, { status: 500 }])(
  'the next customer sees nothing of a claim that ends with %j',
  async (fault) => {
    const slow = { when: 'ClaimReward', delay: 1000, ...fault };
    const { navigation, queryClient } = open(plain, gift, ['gateway', slow]);
    fireEvent.press(await findClaim());
    endSignIn();
    await waitFor(() => expect(queryClient.isMutating()).toBe(0));
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(shownAlerts).toEqual([]);
    expect(navigation.getCurrentRoute()?.name).not.toBe(ScreenNames.DYNAMIC_ARTICLE_DEEPLINK);
  },
);

test('a claim succeeds even if its response is lost', async () => {
  open(plain, gift, ['gateway', { when: 'ClaimReward', dropAnswer: true }]);
  fireEvent.press(await findClaim());
  expect(await screen.findByText('Got it')).toBeOnTheScreen();
  expect(shownAlerts).toEqual([]);
});

test('a lost response does not count as success if the reward was not in the list before', async () => {
  const { title } = claimedReward.unknown;
  const { persona } = open(plain, gift, ['gateway', { when: 'ClaimReward', dropAnswer: true }]);
  persona.claimedRewards.add('FILM_TO_KEEP');
  fireEvent.press(await findClaim());
  await waitFor(() => expect(shownAlerts).toMatchObject([{ title }]));
});

test('a customer who has not joined can read about a reward, but not claim it', async () => {
  const { persona } = open(plain, gift);
  persona.loyalty = { years: 9, hasJoined: false };
  fireEvent.press(await findClaim());
  await waitFor(() => expect(shownAlerts).toHaveLength(1));
  expect(persona.claimedRewards.size).toBe(0);
});

test('a customer who has not joined gets a link to the partner’s site, too', async () => {
  const { persona } = open(withGroups, { cat: 'sports' });
  persona.loyalty = { years: 9, hasJoined: false };
  expect(await findPage()).toContain('/sport/party-amara/A/');
});

test.each([
  [
    plain,
    { cat: 'Sports', promoId: ['golf', 'tennis'] },
    /\/sport\/party-amara\/B\/\w{64}\/golf\?/,
  ],
  [plain, { id: 'ended', cat: 'family' }, /\/days-out\/party-amara\//],
  [withGroups, { cat: 'competition' }, /\/competitions\/.*trackid=tracking-amara/],
  [withGroups, { context: 'orvo-rewards,hero-rewards', ref: 'cup-final' }, /rewards\/cup-final/],
])('%s with %j opens a web page', async (name, params, address) => {
  open(name, params);
  expect(await findPage()).toMatch(address);
});

test.each([
  [plain, { ...gift, cat: 'sports' }],
  [withGroups, { context: 'personalised-rewards', ref: 'film-to-keep', id: 'other' }],
])('%s with %j opens the article about the reward', async (name, params) => {
  open(name, params);
  expect(await findClaim()).toBeOnTheScreen();
});

test.each([
  [plain, undefined],
  [plain, { id: 'ended' }],
  [plain, { cat: 'knitting' }],
  [withGroups, { context: 'hero-rewards' }],
  [withGroups, { id: 'ended', cat: 'sports' }],
  [withGroups, { context: 'hero-rewards', ref: 'ended' }],
])('%s with %j shows that the reward is not available, and can be closed', async (name, params) => {
  const { navigation } = open(name, params);
  await screen.findByText("This reward isn't available");
  expect(screen.queryByText(/Try again|Log out/)).toBeNull();
  fireEvent.press(screen.getByText('Go back'));
  expect(navigation.getCurrentRoute()?.name).toBe('test.screen');
});

const down = { status: 500, times: 1 };

test.each<[object, string, Fault, () => Promise<unknown>]>([
  [gift, 'content', down, findClaim],
  [
    { context: 'hero-rewards', ref: 'cup-final' },
    'gateway',
    { ...down, when: 'VipRewards' },
    findPage,
  ],
  [{ cat: 'sports' }, 'gateway', down, findPage],
  [{ cat: 'sports' }, 'content', down, findPage],
  [{ cat: 'sports' }, 'content', { ...down, status: 200, body: '<html>' }, findPage],
])('%j opens after a retry if the %s service returns %j', async (params, service, fault, find) => {
  open(withGroups, params, [service, fault]);
  fireEvent.press(await screen.findByText('Try again'));
  expect(await find()).toBeTruthy();
});

test('reports an invalid link of a reward once', async () => {
  const reward = { type: 'ORVO', journey: { url: 'abc' }, analytics: { reference: 'odd' } };
  const body = { data: { vip: { rewards: [reward] } } };
  const { emitEvent } = open(withGroups, { context: 'any', ref: 'odd' }, [
    'gateway',
    { when: 'VipRewards', status: 200, body },
  ]);
  await screen.findByTestId('error-screen-layout');
  expect(emitEvent.mock.calls.filter(([it]) => it === EventError.DEEP_LINK_ERROR)).toMatchObject([
    [expect.anything(), withGroups, { message: expect.stringContaining('"abc" is invalid') }],
  ]);
});

test('a late checksum does not restore the previous link', async () => {
  let finish = (_: string) => {};
  const sha256 = jest
    .spyOn(digest, 'sha256')
    .mockImplementationOnce(() => new Promise((resolve) => (finish = resolve)));
  const { queryClient, persona } = open(withGroups, { cat: 'sports' });
  await waitFor(() => expect(sha256).toHaveBeenCalled());

  persona.loyalty = { years: 20, hasJoined: true };
  await act(() => queryClient.refetchQueries({ queryKey: ['VipStatus'] }));
  await findPage();
  await act(async () => finish('old'));
  expect(await findPage()).toContain('/party-amara/D/');
});

test.each([
  [withGroups, { cat: 'sports' }, false],
  [ScreenNames.WEB_VIEW_MODAL, { url: `${partner}/sport` }, false],
  [ScreenNames.WEB_VIEW_MODAL, { url: 'https://www.stretch.example/about' }, false],
  [ScreenNames.WEB_VIEW_MODAL, { url: `${site}/bill` }, true],
])('the web page of %s with %j receives cookies: %s', async (name, params, getsThem) => {
  open(name, params);
  const { headers } = (await playWebPage()).getFrame();
  expect({ stored: jar.size > 0, sent: !!headers?.cookie }).toEqual({
    stored: getsThem,
    sent: getsThem,
  });
});

test('on an iPhone, a swipe down keeps the partner’s page if the customer may have typed', async () => {
  jest.useFakeTimers();
  const stack: Route[] = [
    { name: ScreenNames.VIP_SCREEN, component: Nothing },
    { name: withGroups, component: VipDeepLinkScreen, options: { presentation: 'modal' } },
  ];
  const { navigation } = renderInApp(<RouteStack routes={stack} />);
  await act(async () => navigation.navigate(...toDestination(withGroups, { cat: 'sports' })));
  await act(() => jest.advanceTimersByTimeAsync(2000));

  expect(screen.getByTestId('web-view')).toBeOnTheScreen();
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', {}));
  await swipe('down');
  expect(navigation.getCurrentRoute()?.name).toBe(withGroups);
});
