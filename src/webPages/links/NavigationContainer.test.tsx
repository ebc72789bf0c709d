import { useNavigation } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { logMessages } from 'config/copy/logMessages';
import { logoutOnNoAuth } from 'core/gateway/logoutOnNoAuth';
import { endSignIn } from 'core/session/currentSignIn';
import { endSession, resumeSession } from 'core/session/endedSession';
import { actions as corvane } from 'core/store/corvaneSlice';
import { setUser } from 'core/store/userSlice';
import { toDestination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { incomingAddresses, launchWith } from 'platform/incomingAddresses/memory';
import { reportOpenedLink } from 'platform/linkService/simulated';
import { remoteValues } from 'platform/remoteConfig/memory';
import { answerAlert } from 'testing/answerAlert';
import { renderSmallApp } from 'testing/renderSmallApp';
import { useDynamicLinks } from './useDynamicLinks';
import { useOpenNativeDeepLink } from './useOpenNativeDeepLink';

const { HOME_SCREEN, TV_SCREEN, WEB_VIEW_MODAL, WEB_VIEW_SCREEN } = ScreenNames;
const { DYNAMIC_ARTICLE, DYNAMIC_ARTICLE_DEEPLINK } = ScreenNames;

const useTools = () => ({ ...useNavigation(), ...useDynamicLinks(), ...useOpenNativeDeepLink() });
const sendLink = (url: string) => act(() => incomingAddresses.send(url));

const campaign = { params: { '+clicked_branch_link': true, $deeplink_path: 'app/tab/tv' } };

const errors = [{ message: logMessages.vantor.unauthenticatedError }];
const rejection = new AxiosError('', undefined, undefined, undefined, {
  data: { errors },
} as AxiosResponse);
const session = { isCurrent: () => true, signInAgain: noop };

function declineSignIn() {
  endSession(session);
  answerAlert('Not now');
}

afterEach(() => {
  launchWith(null);
  resumeSession();
});

test('opens the link that started the app above the tabs, and tracks it without its secrets', async () => {
  launchWith('vedezozaz://app/article?id=7&adobe_mc=visitor');
  const { getOpenScreens, calls } = await renderSmallApp(useTools);
  expect(getOpenScreens()).toEqual([HOME_SCREEN, DYNAMIC_ARTICLE_DEEPLINK]);
  expect(calls.deeplink.mock.calls).toEqual([['vedezozaz://app/article?id=7&adobe_mc=ADOBE_MC']]);
  expect(calls.log).not.toHaveBeenCalled();
});

test('follows a later link, and keeps its secrets out of logs and analytics', async () => {
  const { getOpenScreens, calls } = await renderSmallApp(useTools);
  await sendLink('https://www.orvo.example/app/tab/tv?code=secret');
  await sendLink('no address, but a secret');

  const deeplinkUrl = 'https://www.orvo.example/app/tab/tv?code=CODE';
  expect(getOpenScreens()).toEqual([TV_SCREEN]);
  expect(calls.deeplink.mock.calls).toEqual([[deeplinkUrl]]);
  expect(calls.log).toHaveBeenCalledWith({
    message: 'Deeplink handled by KOVA',
    custom: { deeplinkUrl },
  });
  expect(JSON.stringify(calls.log.mock.calls)).not.toContain('secret');
});

test('a web page in a tab closes only if the page itself links to that tab', async () => {
  const { run, getOpenScreens } = await renderSmallApp(useTools);
  const tabs = 'https://www.orvo.example/app/tab';
  await run(({ navigate }) => navigate(WEB_VIEW_SCREEN));
  await sendLink(`${tabs}/tv`);
  expect(getOpenScreens()).toEqual([TV_SCREEN, WEB_VIEW_SCREEN]);

  await run(({ tryOpenNativeDeepLink }) => tryOpenNativeDeepLink(`${tabs}/home`));
  expect(getOpenScreens()).toEqual([HOME_SCREEN]);
  await sendLink(`${tabs}/tv`);
  expect(getOpenScreens()).toEqual([TV_SCREEN, WEB_VIEW_SCREEN]);

  await run(({ tryOpenNativeDeepLink }) => tryOpenNativeDeepLink(`${tabs}/tv/`));
  expect(getOpenScreens()).toEqual([TV_SCREEN]);
});

test.each([
  ['app/broadband/setup/hub', 'help'],
  ['app/broadband/setup/hub', 'app/esim/list-installable'],
  ['bill/pay', 'help'],
])('after a link to /%s, one to /%s opens its page once, and above it', async (first, second) => {
  const { run, getOpenScreens, getParams } = await renderSmallApp(useTools);
  await sendLink(`https://www.orvo.example/${first}`);
  const before = [getOpenScreens(), getParams()];
  await sendLink(`https://www.orvo.example/${second}`);
  await sendLink(`https://www.orvo.example/${second}`);
  // Like the cross of a modal, this closes the navigator around the page, if there is one.
  await run(({ getParent, goBack }) => (getParent()?.goBack ?? goBack)());
  expect([getOpenScreens(), getParams()]).toEqual(before);
});

test('a second link to a set-up returns to the open one', async () => {
  const { getOpenScreens } = await renderSmallApp(useTools);
  await sendLink('https://www.orvo.example/app/broadband/setup/hub');
  await sendLink('https://www.orvo.example/help');
  await sendLink('https://www.orvo.example/app/broadband/setup/hub');
  expect(getOpenScreens()).toEqual([HOME_SCREEN, ScreenNames.CORV_ONBOARDING_NAVIGATOR]);
});

test('does not treat the redirect after a sign-in as a link', async () => {
  launchWith('vedezozaz://oauth2?code=secret');
  const { getOpenScreens, calls } = await renderSmallApp(useTools);
  await sendLink('vedezozaz://oauth2?code=secret');
  expect(getOpenScreens()).toEqual([HOME_SCREEN]);
  expect(calls.deeplink).not.toHaveBeenCalled();
  expect(calls.log).not.toHaveBeenCalled();
});

test('opens only the latest link that arrived while a gate was closed, and only once', async () => {
  launchWith('vedezozaz://app/tab/tv');
  const { getOpenScreens, getParams, setGateOpen } = await renderSmallApp(useTools);
  expect(getOpenScreens()).toEqual([TV_SCREEN]);

  await setGateOpen(false);
  await sendLink('vedezozaz://app/article?id=7');
  await sendLink('vedezozaz://app/article?id=8');
  await sendLink('vedezozaz://oauth2?code=secret');
  await setGateOpen(true);
  expect(getOpenScreens()).toEqual([HOME_SCREEN, DYNAMIC_ARTICLE_DEEPLINK]);
  expect(getParams()).toEqual({ id: '8' });

  await setGateOpen(false);
  await setGateOpen(true);
  expect(getOpenScreens()).toEqual([HOME_SCREEN]);
});

/** Starts the app by a link to an article while Amara is signed in. */
async function launchAsAmara({ hasTabs }: { hasTabs: boolean }) {
  launchWith('vedezozaz://app/article?id=7');
  const app = await renderSmallApp(useTools, { isSignedIn: false });
  const { store, run, calls, getOpenScreens, setSignedIn, setGateOpen } = app;
  async function signIn(customer: string, { hasTabs = true } = {}) {
    store.dispatch(corvane.resetForCustomer(customer));
    await act(async () => void store.dispatch(setUser({ isAuthenticated: true })));
    await setSignedIn(hasTabs);
  }
  async function signOut() {
    endSignIn();
    await act(async () => void store.dispatch(setUser({ isAuthenticated: false })));
    await setSignedIn(false);
  }
  await signIn('amara', { hasTabs });
  return { run, calls, getOpenScreens, setGateOpen, signIn, signOut };
}

test.each([
  ['amara', 'opens', 'launch', noop, [HOME_SCREEN, DYNAMIC_ARTICLE_DEEPLINK]],
  ['niamh', 'does not open', 'launch', noop, [HOME_SCREEN]],
  ['amara', 'opens', 'later', () => sendLink('vedezozaz://app/tab/tv'), [TV_SCREEN]],
  ['niamh', 'does not open', 'later', () => sendLink('vedezozaz://app/tab/tv'), [HOME_SCREEN]],
  ['amara', 'opens', 'campaign', () => reportOpenedLink(campaign), [TV_SCREEN]],
  ['niamh', 'does not open', 'campaign', () => reportOpenedLink(campaign), [HOME_SCREEN]],
])(
  'if Amara is signed out before the tabs have opened, signing in as %s %s her %s link',
  async (...row) => {
    const [nextCustomer, , , happen, openScreens] = row;
    const { calls, getOpenScreens, signIn, signOut } = await launchAsAmara({ hasTabs: false });
    await happen();
    await signOut();
    await signIn(nextCustomer);
    expect(getOpenScreens()).toEqual(openScreens);
    // Each link is counted once, even if it never opens.
    expect(calls.deeplink).toHaveBeenCalledTimes(happen === noop ? 1 : 2);
  },
);

test('a link that arrives while a gate is closed does not open for the next customer', async () => {
  const { getOpenScreens, setGateOpen, signIn, signOut } = await launchAsAmara({ hasTabs: true });
  await setGateOpen(false);
  await sendLink('vedezozaz://app/tab/tv');
  // The gate opens again on the login screen.
  await signOut();
  await signIn('niamh');
  expect(getOpenScreens()).toEqual([HOME_SCREEN]);
});

test.each([
  ['has ended', 'reopens', () => endSession(session), [HOME_SCREEN, DYNAMIC_ARTICLE_DEEPLINK]],
  [
    'has ended, but she goes on,',
    'reopens',
    declineSignIn,
    [HOME_SCREEN, DYNAMIC_ARTICLE_DEEPLINK],
  ],
  [
    'is rejected by the gateway',
    'reopens',
    () => logoutOnNoAuth(rejection, noop),
    [HOME_SCREEN, DYNAMIC_ARTICLE_DEEPLINK],
  ],
  ['is valid', 'does not reopen', resumeSession, [HOME_SCREEN]],
])('if Amara opens a link while her session %s, signing in again %s it', async (...row) => {
  const [, , happen, openScreens] = row;
  happen();
  const { getOpenScreens, signIn, signOut } = await launchAsAmara({ hasTabs: true });
  await signOut();
  await signIn('amara');
  expect(getOpenScreens()).toEqual(openScreens);
});

test('if Amara’s session has ended, signing in again does not reopen a link that she has closed', async () => {
  endSession(session);
  const { run, getOpenScreens, signIn, signOut } = await launchAsAmara({ hasTabs: true });
  await run(({ goBack }) => goBack());
  await signOut();
  await signIn('amara');
  expect(getOpenScreens()).toEqual([HOME_SCREEN]);
});

test('if Amara’s session has ended, signing in again reopens her latest link', async () => {
  endSession(session);
  const { getOpenScreens, signIn, signOut } = await launchAsAmara({ hasTabs: true });
  await sendLink('vedezozaz://app/tab/tv');
  await signOut();
  await signIn('amara');
  expect(getOpenScreens()).toEqual([TV_SCREEN]);
});

test('after each sign-in, opens a link that arrived at the login screen', async () => {
  const { getOpenScreens, setSignedIn } = await renderSmallApp(useTools, { isSignedIn: false });
  await sendLink('vedezozaz://app/tab/tv');
  await setSignedIn(true);
  expect(getOpenScreens()).toEqual([TV_SCREEN]);

  await setSignedIn(false);
  await sendLink('vedezozaz://app/article?id=7');
  await setSignedIn(true);
  expect(getOpenScreens()).toEqual([HOME_SCREEN, DYNAMIC_ARTICLE_DEEPLINK]);
});

test.each([
  [HOME_SCREEN, [HOME_SCREEN]],
  [WEB_VIEW_SCREEN, [TV_SCREEN, WEB_VIEW_SCREEN]],
])('from above the tabs, %s opens in its tab', async (screenName, openScreens) => {
  const { run, getOpenScreens, getParams } = await renderSmallApp(useTools);
  await run(({ navigate }) => navigate(DYNAMIC_ARTICLE));
  await run(({ navigate }) => navigate(WEB_VIEW_MODAL));
  await run(({ navigate }) => navigate(...toDestination(screenName, { given: true })));
  expect(getOpenScreens()).toEqual(openScreens);
  expect(getParams()).toEqual({ given: true });
});

test('traces each navigation if tracing is on', async () => {
  const spies = {
    startTrace: jest.fn((_: string, location: string) => `span of ${location}`),
    endTrace: jest.fn(),
  };
  const { run } = await renderSmallApp(useTools, { spies });
  await run(({ navigate }) => navigate(DYNAMIC_ARTICLE));
  remoteValues.feature_flag_enable_embrace_trace = true;
  await run(({ navigate }) => navigate(WEB_VIEW_MODAL));
  await run(({ goBack }) => goBack());

  expect(spies.startTrace.mock.calls).toEqual([
    ['app.screen.navigate', WEB_VIEW_MODAL, undefined, true],
    ['app.screen.navigate', DYNAMIC_ARTICLE, undefined, true],
  ]);
  expect(spies.endTrace.mock.calls).toEqual([[`span of ${WEB_VIEW_MODAL}`]]);
});

test('stays in the tabs if the customer does not have the requested tab', async () => {
  jest.spyOn(console, 'error').mockImplementation(noop);
  const { run, getOpenScreens } = await renderSmallApp(useTools);
  await run(({ navigate }) => navigate(ScreenNames.PROTECT_SCREEN));
  expect(getOpenScreens()).toEqual([HOME_SCREEN]);
});

test.each([
  [{}, DYNAMIC_ARTICLE_DEEPLINK, { id: 'a&b' }],
  [{ inTab: true }, DYNAMIC_ARTICLE, { id: 'a&b' }],
  [{ modal: true }, DYNAMIC_ARTICLE, { id: 'a&b', modal: true }],
])('opens an article with the options %j', async (options, screen, params) => {
  const { run, getOpenScreens, getParams } = await renderSmallApp(useTools);
  await run(({ openArticle }) => openArticle('a&b', options));
  expect(getOpenScreens()).toEqual([HOME_SCREEN, screen]);
  expect(getParams()).toEqual(params);
});

test('recognises a link to content only if the id comes first', async () => {
  const { run } = await renderSmallApp(useTools);
  await run(({ isDeepLink, openDeepLink }) => {
    expect(isDeepLink('https://orvo.example/app/article?id=5')).toBe(true);
    expect(isDeepLink('https://orvo.example/app/article?x=1&id=5')).toBe(false);
    expect(openDeepLink('https://orvo.example/help')).toBe(false);
    expect(openDeepLink('https://orvo.example/help', { browserFallback: true })).toBe(true);
  });
});

test('a web page can open the app only with a path of the app', async () => {
  const { run, getOpenScreens, calls } = await renderSmallApp(useTools);
  await run(({ tryOpenNativeDeepLink }) => {
    expect(tryOpenNativeDeepLink('https://www.orvo.example/help')).toBe(false);
    expect(tryOpenNativeDeepLink('https://www.orvo.example/app/tab/tv?a=1#b')).toBe(true);
  });
  expect(calls.deeplink.mock.calls).toEqual([['vedezozaz://app/tab/tv?a=1']]);
  expect(getOpenScreens()).toEqual([TV_SCREEN]);
});
