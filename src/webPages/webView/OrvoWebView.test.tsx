import { CommonActions } from '@react-navigation/native';
import { focusManager, QueryObserver } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { fetchFirebase } from 'config/remote';
import { COOKIE_TRACKING_ID } from 'core/session/cookieNames';
import { endSignIn } from 'core/session/currentSignIn';
import { isCustomerBusy } from 'core/session/openTasks';
import { OAuth2Context, useOAuth2 } from 'core/session/useOAuth2';
import { clearAuth, setAuth } from 'core/store/authSlice';
import { updateConsent } from 'core/store/userSlice';
import { UserConsentTypes } from 'helpers/consents';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { shownAlerts } from 'platform/alert/memory';
import { analytics } from 'platform/analytics';
import { changeAppState } from 'platform/appState/memory';
import { buildSettings } from 'platform/buildSettings';
import { copiedTexts } from 'platform/clipboard/memory';
import { cookies, jar } from 'platform/cookies/memory';
import { savedDownloads } from 'platform/downloads/memory';
import { incomingAddresses } from 'platform/incomingAddresses';
import { reportNetworkState } from 'platform/network/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { openedInBrowser } from 'platform/systemBrowser/memory';
import { frameCommands, injectedScripts } from 'platform/webFrame/memory';
import type { PropsWithChildren } from 'react';
import { BackHandler, Platform } from 'react-native';
import { backPress } from 'testing/backPress';
import { allowSite, playWebPage, site } from 'testing/playWebPage';
import { renderInApp } from 'testing/renderInApp';
import { openAgainScript } from './bridge/scripts';
import { OrvoWebView } from './OrvoWebView';
import type { OrvoWebViewProps } from './OrvoWebViewProps';
import { usePageState } from './usePageState';

const refresh = jest.fn(async () => undefined);
const Session = ({ children }: PropsWithChildren) => (
  <OAuth2Context value={{ ...useOAuth2(), refresh }}>{children}</OAuth2Context>
);

async function open(props: Partial<OrvoWebViewProps> = {}) {
  const emitEvent = jest.fn();
  const app = renderInApp(<OrvoWebView url="/help" {...props} />, {
    spies: { emitEvent },
    surround: (screens) => <Session>{screens}</Session>,
  });
  return { ...app, ...(await playWebPage()), emitEvent };
}

beforeEach(() => {
  allowSite();
  remoteValues.allowed_schemes = ['tel:'];
  remoteValues.feature_flag_clear_webview_cookies = false;
  jar.clear();
  for (const list of [shownAlerts, frameCommands, openedInBrowser]) list.length = 0;
});
afterEach(() => jest.restoreAllMocks());

const network = { type: 'other', isInternetReachable: null } as const;
const connect = (isConnected: boolean) =>
  act(() => reportNetworkState({ ...network, isConnected }));

const HelpPage = () => <OrvoWebView url="/help" />;
const AssistantPage = () => <OrvoWebView url="/help" enableOrvoAssistant />;

/** Returns the same object as long as the page stays mounted. */
const getPage = () => screen.getByTestId('web-view', { includeHiddenElements: true });

test('sends the customer’s cookies and the visitor id to the page', async () => {
  const { getFrame, store } = await open();
  expect(getFrame()).toMatchObject({
    uri: `${site}/help?adobe_mc=MCMID%3D4711`,
    headers: {
      cookie: expect.stringContaining(
        `izjgRQum43=${store.getState().auth.oAuth2Tokens?.accessToken};`,
      ),
    },
    userAgent: 'VeDezoZaz/ios/iPhone_16/18.1/10.0.0',
  });
});

test.each([
  ['stays open and keeps its own cookies', 'old', true],
  ['reloads if there was no token before', '', false],
])('with a new token, the page %s', async (_, oldToken, isKept) => {
  remoteValues.feature_flag_clear_webview_cookies = true;
  const name = ScreenNames.WEB_VIEW_MODAL;
  const { store, navigation } = renderInApp(null, { routes: [{ name, component: HelpPage }] });
  const renew = (accessToken: string) =>
    act(async () => store.dispatch(setAuth({ oAuth2Tokens: { accessToken } })));
  await renew(oldToken);
  act(() => navigation.dispatch(CommonActions.navigate(name)));
  await playWebPage();
  const page = getPage();
  jar.set('payment', { name: 'payment', value: 'half done', url: site });

  await renew('new');
  const { getFrame } = await playWebPage();
  expect([getPage() === page, jar.has('payment')]).toEqual([isKept, isKept]);
  expect(jar.get('izjgRQum43')?.value).toBe('new');
  expect(getFrame().headers?.cookie).toContain('izjgRQum43=new;');

  jar.clear();
  await act(async () => store.dispatch(clearAuth()));
  expect(jar.size).toBe(0);
});

test.each([
  ['kept with consent', true, true, true],
  ['deleted without consent', true, false, false],
  ['kept if the operator has switched this cookie off', false, false, true],
])('the tracking id of an earlier page is %s', async (_, isSwitchedOn, isGiven, isKept) => {
  remoteValues.enable_tracking_id_cookie = isSwitchedOn;
  const name = COOKIE_TRACKING_ID;
  jar.set(name, { name, value: 'T', url: site });
  const routes = [{ name: ScreenNames.WEB_VIEW_MODAL, component: HelpPage }];
  const { store, navigation } = renderInApp(null, { routes });
  const { AdobeAnalytics, AdobeTarget } = UserConsentTypes;
  act(() => {
    store.dispatch(updateConsent({ [AdobeAnalytics]: true, [AdobeTarget]: isGiven }));
    navigation.dispatch(CommonActions.navigate(ScreenNames.WEB_VIEW_MODAL));
  });
  await playWebPage();
  expect(jar.has(name)).toBe(isKept);
});

test('a web view above another one keeps the cookies of the page beneath', async () => {
  remoteValues.feature_flag_clear_webview_cookies = true;
  const basket = { name: 'basket', value: 'one film', url: site };
  jar.set(basket.name, basket);
  const name = ScreenNames.WEB_VIEW_MODAL;
  const { navigation } = renderInApp(<OrvoWebView url="/shop" />, {
    routes: [{ name, component: HelpPage }],
  });
  await playWebPage();
  expect(jar.has('basket')).toBe(false);

  jar.set(basket.name, basket);
  act(() => navigation.dispatch(CommonActions.navigate(name)));
  await waitFor(() => expect(screen.getByTestId('web-view').props.uri).toContain('/help'));
  expect(jar.has('basket')).toBe(true);
});

test.each([
  ['above another', HelpPage, AssistantPage],
  ['beneath another', AssistantPage, HelpPage],
])('a page with the assistant has no version cookie, %s', async (_, First, Next) => {
  const name = ScreenNames.WEB_VIEW_MODAL;
  const { navigation, store } = renderInApp(<First />, { routes: [{ name, component: Next }] });
  const expectCookieFor = (Page: typeof HelpPage) =>
    waitFor(() => {
      const { cookie } = screen.getByTestId('web-view').props.headers;
      const places = [cookie.includes('veDezoZazVersion'), jar.has('veDezoZazVersion')];
      expect(places).toEqual(Page === AssistantPage ? [false, false] : [true, true]);
    });
  await expectCookieFor(First);
  act(() => navigation.dispatch(CommonActions.navigate(name)));
  await expectCookieFor(Next);

  // Both pages store their cookies again.
  await act(async () => store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'new' } })));
  expect(jar.get('izjgRQum43')?.value).toBe('new');
  await expectCookieFor(Next);

  act(() => navigation.goBack());
  await expectCookieFor(First);
});

test.each([
  ['before the new token arrives', 'ios', ['refuse', 'renew'], 1],
  ['before the new token arrives', 'android', ['refuse', 'renew'], 1],
  ['after the new token has arrived', 'ios', ['renew', 'report'], 0],
] as const)(
  'opens a page again that the site refused %s, on %s',
  async (_, os, order, refreshes) => {
    jest.replaceProperty(Platform, 'OS', os);
    refresh.mockClear();
    const { getFrame, goTo, store } = await open();
    const refusal = { url: `${site}/bill`, statusCode: 401, description: '' };
    const steps = {
      refuse: () => void goTo(refusal.url, refusal),
      report: () => getFrame().onHttpError(refusal),
      renew: () => void store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'new' } })),
    };
    const countReopened = () =>
      injectedScripts.filter((script) => script === openAgainScript).length;
    // The app cannot tell from the expiry date whether the site still accepts a token.
    const accessTokenExpirationDate = new Date(0).toISOString();
    const oAuth2Tokens = { accessToken: 'old', accessTokenExpirationDate };
    await act(async () => store.dispatch(setAuth({ oAuth2Tokens })));
    goTo(refusal.url);
    injectedScripts.length = 0;
    for (const step of order) {
      expect(countReopened()).toBe(0);
      await act(async () => steps[step]());
    }
    expect(countReopened()).toBe(1);
    expect(refresh).toHaveBeenCalledTimes(refreshes);

    // The new token does not help, so another one would not either.
    await act(async () => steps.refuse());
    expect(refresh).toHaveBeenCalledTimes(refreshes);
  },
);

test('on an iPhone, does not open a page again that works by now', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { goTo, store } = await open();
  const refusal = { url: `${site}/bill`, statusCode: 401, description: '' };
  const renew = (accessToken: string) =>
    act(async () => void store.dispatch(setAuth({ oAuth2Tokens: { accessToken } })));
  goTo(refusal.url, refusal);
  await renew('new');
  goTo(refusal.url, refusal);
  goTo(refusal.url);
  injectedScripts.length = 0;
  await renew('newer');
  expect(injectedScripts).not.toContain(openAgainScript);
});

test('sends cookies with a download from the site, but not to other hosts', async () => {
  const { getFrame } = await open({ disableCookies: true });
  expect(getFrame().headers).toBeUndefined();
  getFrame().onFileDownload(`${site}/bill`);
  getFrame().onFileDownload('https://elsewhere.com/bill');
  expect(savedDownloads.map(({ headers }) => !!headers)).toEqual([true, false]);
});

test('reports only once that no cookie could be stored', async () => {
  remoteValues.feature_flag_webview_cookie_promise_all_settled = true;
  jest.spyOn(cookies.webView, 'set').mockRejectedValue(new Error('The cookie store is full'));
  const { emitEvent } = await open();
  const reports = emitEvent.mock.calls.filter(([name]) => name === 'app.webview.cookie.set.error');
  expect(reports).toHaveLength(1);
});

test('neither stores nor sends cookies for a plain http page', async () => {
  const { getFrame } = await open({ url: 'http://anything.orvo.example:8080/page' });
  expect([getFrame().headers, jar.size]).toEqual([undefined, 0]);
});

test('loads the address that was checked, and keeps its secrets out of events', async () => {
  jest.spyOn(analytics, 'getUrlVariables').mockRejectedValue(new Error());
  const { getFrame, goTo, emitEvent } = await open({ url: `${site}\\@evil.test/` });
  expect(getFrame().uri).toBe(`${site}/@evil.test/`);

  goTo(`${site}/in?next=code%3Dsecret`);
  expect(JSON.stringify(emitEvent.mock.calls)).toContain('code%3DAUTH_CODE');
  expect(JSON.stringify(emitEvent.mock.calls)).not.toContain('secret');
});

test('loads the page without the visitor id if that never arrives', async () => {
  jest.spyOn(analytics, 'getUrlVariables').mockReturnValue(new Promise(() => {}));
  renderInApp(<OrvoWebView url="/help" />);
  expect((await screen.findByTestId('web-view', {}, { timeout: 4000 })).props.uri).toBe(
    `${site}/help`,
  );
});

test('offers to open the browser if the first page is on another host', async () => {
  renderInApp(<OrvoWebView url="https://elsewhere.com/page" />);
  await screen.findByText("We can't show this page in the app");
  expect(screen.queryByTestId('web-view')).toBeNull();
  expect([shownAlerts.length, jar.size]).toEqual([1, 0]);
});

test('opens a page that was blocked only until the remote settings loaded', async () => {
  remoteValues.allowed_hosts = [];
  renderInApp(<OrvoWebView url="/help" />);
  await screen.findByTestId('page-not-allowed-layout');

  allowSite();
  await act(fetchFirebase);
  const { getFrame } = await playWebPage();
  expect(getFrame().headers?.cookie).toContain('izjgRQum43=');
  expect(jar.has('izjgRQum43')).toBe(true);
});

test('asks only once if a page keeps trying to leave the site by itself', async () => {
  const { goTo } = await open();
  const leave = () => goTo('https://elsewhere.com/');
  const cancel = () => shownAlerts.at(-1)?.buttons?.[0]?.onPress?.();

  // The customer cancels, and presses the same link again.
  leave();
  cancel();
  leave();
  expect(shownAlerts).toHaveLength(2);

  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 5000);
  leave();
  cancel();
  leave();
  expect(shownAlerts).toHaveLength(2);

  goTo(`${site}/bill`);
  leave();
  expect(shownAlerts).toHaveLength(3);
});

test('opens each address in the right place, and only once', async () => {
  const send = jest.spyOn(incomingAddresses, 'send').mockResolvedValue();
  const { goTo, getFrame, emitEvent } = await open();
  const embedded = { url: 'https://elsewhere.com/app/film', isMainDocument: false };
  expect(getFrame().onShouldStartLoad(embedded)).toBe(true);

  for (const url of [`${site}/app/tab/tv`, 'tel:123', 'https://elsewhere.com/x?code=secret']) {
    expect(goTo(url)).toBe(false);
    getFrame().onNavigationStateChange({ url, loading: true, canGoBack: false });
  }
  expect(send.mock.calls).toEqual([['vedezozaz://app/tab/tv']]);
  expect(openedInBrowser).toEqual(['tel:123']);
  expect(emitEvent.mock.calls.filter(([action]) => action.endsWith('disallowed'))).toEqual([
    ['app.webview.url.disallowed', 'test.screen', { url: 'https://elsewhere.com/x?code=CODE' }],
  ]);
});

test('on Android, stays on a page that is still loading when an address opens elsewhere', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const onUrlChange = jest.fn();
  const { goTo } = await open({ onUrlChange });
  goTo(`${site}/bill/pay`);
  // The page tries to open the bank's app, and then the shop for apps.
  for (const url of ['tel:123', 'bank://confirm', 'https://apps.test/bank']) goTo(url);
  expect(frameCommands).toEqual([]);
  expect(onUrlChange.mock.calls).toEqual([[`${site}/bill/pay`]]);
});

test('on Android, returns to the page if the app was too slow to refuse a telephone number', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { goTo, fail, getFrame } = await open();
  goTo(`${site}/bill/pay`);
  goTo('tel:123');
  // The same press has changed the page's own history, which Android reports only now.
  const page = { url: `${site}/bill/pay`, loading: true, canGoBack: true };
  act(() => {
    getFrame().onLoadStart(page);
    getFrame().onNavigationStateChange(page);
  });
  fail('tel:123');
  expect([frameCommands, openedInBrowser]).toEqual([['goBack'], ['tel:123']]);
  expect(screen.queryByText('Try again')).toBeNull();
});

test.each([
  ['ios', ['stopLoading', 'stopLoading']],
  // Going back twice would also leave the page before the load.
  ['android', ['goBack']],
] as const)(
  'on %s, cancels a load of another host that was not checked before',
  async (os, commands) => {
    jest.replaceProperty(Platform, 'OS', os);
    const { getFrame } = await open();
    const load = { url: 'https://elsewhere.com/x', loading: true, canGoBack: true };
    // An iPhone reports the customer's second attempt, and Android a change of the page's history.
    act(() => {
      for (const event of [load, load]) {
        getFrame().onLoadStart(event);
        getFrame().onNavigationStateChange(event);
      }
    });
    expect([frameCommands, shownAlerts.length]).toEqual([commands, 1]);
  },
);

const AccountLink = () => <OrvoWebView url="/app/myaccount" />;

test('closes a screen whose first address opens the app', async () => {
  const send = jest.spyOn(incomingAddresses, 'send').mockResolvedValue();
  const { navigation } = renderInApp(null, {
    routes: [{ name: ScreenNames.WEB_VIEW_MODAL, component: AccountLink }],
    opens: { name: ScreenNames.WEB_VIEW_MODAL },
  });
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('test.screen'));
  expect(send.mock.calls).toEqual([['vedezozaz://app/myaccount']]);
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(AccountLink).length).toBe(0));
});

test('ignores messages from embedded content of other hosts', async () => {
  const onMessage = jest.fn();
  const { getFrame } = await open({ onMessage });
  for (const url of ['https://adverts.elsewhere.com', site]) {
    act(() => getFrame().onMessage({ url, canGoBack: false, loading: false, data: '{}' }));
  }
  expect(onMessage.mock.calls).toMatchObject([[{ url: site }]]);
});

test('keeps the frame’s handlers and headers the same between renders', async () => {
  const { getFrame, post } = await open();
  const before = getFrame();
  await post({ tag: 'orvo.web.page.is.loaded' });
  expect(getFrame()).not.toBe(before);
  expect(getFrame()).toEqual(before);
  expect(getFrame().headers).toBe(before.headers);
});

test('can open links in a modal, while the view stays on its page', async () => {
  const { getFrame, unhandledActions } = await open({ openLinksInModal: true });
  const click = { url: `${site}/offers`, loading: true, canGoBack: false, navigationType: 'click' };
  act(() => getFrame().onNavigationStateChange(click));
  expect(frameCommands).toEqual(['stopLoading']);
  expect(unhandledActions).toMatchObject([
    { name: ScreenNames.WEB_VIEW_MODAL, params: { url: click.url } },
  ]);
});

test.each([true, false])('detects purchases only if a prop asks for that: %s', async (isAsked) => {
  const setHasPurchasedZELTRef = jest.fn();
  const { goTo, store } = await open({
    monitorMobileDealPurchase: isAsked,
    setHasPurchasedZELTRef,
  });
  goTo(`${site}/shop/mobile/checkout?option=50GB`);
  expect(store.getState().tandemPossible.hasPurchasedDeal).toBeFalsy();

  goTo(`${site}/shop/mobile/checkout/confirmation`);
  goTo(`${site}/ie/lumira/buy/confirmation?order=1`);
  expect(!!store.getState().tandemPossible.hasPurchasedDeal).toBe(isAsked);
  expect(setHasPurchasedZELTRef.mock.calls.length > 0).toBe(isAsked);
});

test.each<[string[], number]>([
  [['/shop/tv/cinema'], 5],
  [['/ie/lumira'], 5],
  [['/bill/pay'], 5],
  [['/hub/mobile/activate-sim/7'], 5],
  [['/onboard/agreement'], 5],
  [['/hub/mobile/device/1/my-swap'], 5],
  [['/moving-home'], 5],
  // Later refetches would interrupt a customer who goes on to roll data to this SIM.
  [['/sim/7/plan-data-settings'], 1],
  [['/bill', '/bill/pay'], 5],
  [['/bill'], 1],
  [['/help/articles/playlists'], 0],
  // Each visit to the shop replaces the later refetches of the one before. Other pages do not.
  [['/tv', '/help/articles/playlists', '/tv', '/bill'], 7],
])('after a visit to %j, refetches what customers have %s times', async (paths, times) => {
  const { goTo, queryClient } = await open();
  let count = 0;
  function wait(seconds: number) {
    for (let second = 0; second < seconds; second++) {
      if (queryClient.getQueryState(['Bill'])?.isInvalidated) count++;
      queryClient.setQueryData(['Bill'], 'missed');
      act(() => jest.advanceTimersByTime(1000));
    }
  }
  jest.useFakeTimers();
  for (const path of paths) {
    goTo(site + path);
    wait(2);
  }
  screen.unmount();
  wait(600);
  jest.useRealTimers();
  expect(count).toBe(times);
});

describe('after a visit to the shop, the later refetches', () => {
  let unsubscribe = noop;
  afterEach(() => {
    unsubscribe();
    focusManager.setFocused(undefined);
    jest.useRealTimers();
  });

  /** Leaves the shop while the bill is on the screen. None of its requests gets a response. */
  async function leaveShop() {
    const { goTo, queryClient } = await open();
    const queryFn = jest.fn(() => new Promise<string>(noop));
    const bill = { queryKey: ['Bill'], queryFn, initialData: 'missed', staleTime: Infinity };
    unsubscribe = new QueryObserver(queryClient, bill).subscribe(noop);
    goTo(`${site}/tv`);
    jest.useFakeTimers();
    screen.unmount();
    return queryFn;
  }

  test('restart requests whose responses may have been lost, but not while the app is hidden', async () => {
    const queryFn = await leaveShop();
    jest.advanceTimersByTime(11_000);
    expect(queryFn).toHaveBeenCalledTimes(1);
    jest.advanceTimersByTime(20_000);
    expect(queryFn).toHaveBeenCalledTimes(2);
    focusManager.setFocused(false);
    jest.advanceTimersByTime(60_000);
    expect(queryFn).toHaveBeenCalledTimes(2);
    // The check that was due is repeated after the return.
    focusManager.setFocused(true);
    jest.advanceTimersByTime(61_000);
    expect(queryFn).toHaveBeenCalledTimes(3);
    jest.advanceTimersByTime(180_000);
    expect(queryFn).toHaveBeenCalledTimes(4);
    jest.advanceTimersByTime(3_600_000);
    expect(queryFn).toHaveBeenCalledTimes(4);
  });

  test('restart requests at once after a phone’s sleep, and soon once more', async () => {
    const queryFn = await leaveShop();
    jest.advanceTimersByTime(11_000);
    jest.setSystemTime(Date.now() + 280_000);
    jest.advanceTimersByTime(20_000);
    expect(queryFn).toHaveBeenCalledTimes(2);
    jest.advanceTimersByTime(20_000);
    expect(queryFn).toHaveBeenCalledTimes(3);
  });

  test('end while the app is hidden for long', async () => {
    const queryFn = await leaveShop();
    focusManager.setFocused(false);
    jest.advanceTimersByTime(3_600_000);
    focusManager.setFocused(true);
    jest.advanceTimersByTime(3_600_000);
    expect(queryFn).toHaveBeenCalledTimes(1);
  });

  test('end with the session, also while the app is hidden', async () => {
    const queryFn = await leaveShop();
    focusManager.setFocused(false);
    jest.advanceTimersByTime(11_000);
    endSignIn();
    focusManager.setFocused(true);
    jest.advanceTimersByTime(3_600_000);
    expect(queryFn).toHaveBeenCalledTimes(1);
  });
});

test('a page counts as an open task while it is visible', async () => {
  const name = ScreenNames.HOME_SCREEN;
  const { navigation } = renderInApp(<HelpPage />, { routes: [{ name }] });
  await playWebPage();
  expect(isCustomerBusy()).toBe(true);
  act(() => navigation.dispatch(CommonActions.navigate(name)));
  expect(isCustomerBusy()).toBe(false);
});

test('hides the animation when the page is ready', async () => {
  const { post } = await open({ showLoadingAnimation: true });
  expect(screen.getByText('Hang tight... we’ll be right with you')).toBeTruthy();
  await post({ tag: 'orvo.web.page.is.loaded' });
  expect(screen.queryByTestId('loading-animation-text')).toBeNull();
});

test('hides the animation after half a minute if the page never finishes loading', () => {
  jest.useFakeTimers();
  const { result } = renderHook(usePageState);
  const isLoadingAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return result.current.isFirstPageLoading;
  };
  expect([isLoadingAfter(20_000), isLoadingAfter(11_000)]).toEqual([true, false]);
  jest.useRealTimers();
});

const phones = ['ios', 'android'] as const;

test.each(phones)(
  'on %s, hides the animation after a failed load, and offers a retry',
  async (os) => {
    jest.replaceProperty(Platform, 'OS', os);
    const { fail } = await open({ showLoadingAnimation: true });
    fail(site);
    expect(screen.queryByTestId('loading-animation-text')).toBeNull();
    fireEvent.press(screen.getByText('Try again'));
    expect([frameCommands, screen.queryByText('Try again')]).toEqual([['reload'], null]);
  },
);

test('a page that was opened offline with an expired token waits for a new one', async () => {
  const expired = { accessToken: 'old', accessTokenExpirationDate: new Date(0).toISOString() };
  const { store } = renderInApp(<HelpPage />, {
    surround: (screens) => <Session>{screens}</Session>,
  });
  refresh.mockRejectedValueOnce(new Error('Offline'));
  connect(false);
  await act(async () => store.dispatch(setAuth({ oAuth2Tokens: expired })));
  await screen.findByText('You are offline');
  refresh.mockImplementationOnce(
    async () => void store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'new' } })),
  );
  connect(true);
  const { getFrame } = await playWebPage();
  expect(getFrame().headers?.cookie).toContain('izjgRQum43=new;');
});

describe('after a phone has ended the page’s process', () => {
  const end = () => act(async () => getPage().props.onContentProcessDidTerminate({ url: site }));

  test.each([
    ['the customer returns', changeAppState],
    ['the phone is online', connect],
  ])('once %s, opens the first page with a new token and the site’s cookies', async (_, change) => {
    remoteValues.feature_flag_clear_webview_cookies = true;
    const { goTo, getFrame, store } = await open();
    goTo(`${site}/bill/pay`);
    jar.set('payment', { name: 'payment', value: 'half done', url: site });
    const oAuth2Tokens = {
      accessToken: 'old',
      accessTokenExpirationDate: new Date(0).toISOString(),
    };
    await act(async () => store.dispatch(setAuth({ oAuth2Tokens })));
    const page = getPage();
    refresh.mockClear();

    await act(async () => change(false));
    await end();
    expect(refresh).not.toHaveBeenCalled();
    refresh.mockImplementationOnce(
      async () => void store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'new' } })),
    );
    await act(async () => change(true));
    await playWebPage();
    expect(getPage() === page).toBe(false);
    expect(getFrame().headers?.cookie).toContain('izjgRQum43=new;');
    expect(jar.has('payment')).toBe(true);
  });

  test('shows an error if the page’s process ends again soon', async () => {
    await open();
    const now = Date.now();
    const clock = jest.spyOn(Date, 'now');
    for (const [minute, hasFailed] of [
      [0, false],
      [10, false],
      [10, true],
    ] as const) {
      clock.mockReturnValue(now + minute * 60_000);
      await end();
      expect(!!screen.queryByText('Try again')).toBe(hasFailed);
    }
    const page = getPage();
    await act(async () => fireEvent.press(screen.getByText('Try again')));
    expect(getPage() === page).toBe(false);
    expect(screen.queryByText('Try again')).toBeNull();
  });
});

test.each([
  ['ios', 0],
  ['android', 0],
  ['ios', 1],
  ['android', 1],
] as const)(
  'on %s, a first page that failed loads again once the phone is online, after %d retries',
  async (os, retries) => {
    jest.replaceProperty(Platform, 'OS', os);
    const { fail } = await open();
    const page = getPage();
    fail(site);
    for (let count = 0; count < retries; count++) {
      fireEvent.press(screen.getByText('Try again'));
      fail(site);
    }
    connect(false);
    connect(true);
    await playWebPage();
    expect(screen.queryByText('Try again')).toBeNull();
    expect(getPage() === page).toBe(false);
  },
);

test('keeps an open page and its history through a lost connection', async () => {
  const onNavigationChange = jest.fn();
  const { goTo } = await open({ onNavigationChange });
  goTo(`${site}/bill`);
  const page = getPage();
  connect(false);
  expect(screen.getByText('You are offline')).toBeTruthy();
  expect(getPage().props.isCovered).toBe(true);
  expect(onNavigationChange).toHaveBeenLastCalledWith(false);
  connect(true);
  expect(getPage().props.isCovered).toBe(false);
  expect(getPage() === page).toBe(true);
  expect(screen.queryByText('You are offline')).toBeNull();
  expect(onNavigationChange).toHaveBeenLastCalledWith(true);
});

test.each([
  [false, [false, true], ['goBack']],
  [true, [true, true], []],
])('handles Android’s back button with disableBack %s', async (disableBack, handled, commands) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { goTo } = await open({ disableBack });
  const press = () => act(async () => listen.mock.calls.some(([, handler]) => handler(backPress)));
  const onFirstPage = await press();
  goTo(`${site}/bill`);
  expect([[onFirstPage, await press()], frameCommands]).toEqual([handled, commands]);
});

test('lets developers see and copy the address and the cookies', async () => {
  jest.replaceProperty(buildSettings, 'WEBVIEW_DEBUG_ENABLED', 'true');
  await open();
  fireEvent.press(screen.getByText('WebView Debug Details'));
  await screen.findByText(/"name": "veDezoZazVersion"/);
  fireEvent.press(screen.getByText(/adobe_mc/));
  await waitFor(() => expect(shownAlerts).toMatchObject([{ title: 'Copied' }]));
  expect(copiedTexts).toEqual([`${site}/help?adobe_mc=MCMID=4711`]);
});
