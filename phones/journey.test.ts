import { accompany } from './device/accompany';
import type { RunningApp } from './device/launchApp';
import { createPhone } from './device/phone';

/** For each tab, the test id of an element that appears once the tab has been rendered. */
const tabs = {
  tv: 'tv-clickable-portfolio',
  broadband: 'parental-controls',
  mobile: 'sim-data-dial-tile-0',
  'smart-home': 'smart-home-products',
  vip: 'vip-vantor-hero-carousel',
  home: 'zuviz3.homePage.grid.billsAndPayment',
};

const isAndroid = process.env.EXPO_OS === 'android';
const phone = createPhone();
const { launch, see, press, pressSignIn, pressSignOut, walk } = accompany(phone);
let app: RunningApp;

const vanishes = (testID: string) =>
  app.until(() => expect(app.screen.queryByTestId(testID)).toBeNull());
const follow = (url: string) => app.tell('url', { url });

async function signIn() {
  app = launch();
  await press(/^Accept all$/);
  await pressSignIn();
  await press('secondary-cta');
  // Android phones are also asked to take part in network measurement.
  if (isAndroid) await press('no-cta');
  await see(/Hello Amara/);

  expect(phone.statusBarStyle).toBe('dark-content');
  expect([...phone.keychain.values()].join()).toContain('refreshToken');
  expect([...phone.storage.values()].join()).not.toContain('refreshToken');
}

async function openEachTab() {
  for (const [tab, content] of Object.entries(tabs)) {
    await press(`${tab}-navbar-tab`);
    await see(content);
  }
}

async function openWebPage() {
  await follow('https://www.orvo.example/help');
  const page = await see('web-view');
  expect(page.props.source ?? page.props.newSource).toMatchObject({
    uri: expect.stringContaining('/stand-in/web/help'),
  });
  expect(phone.cookies.has('__Secure-orvoCEsidat02')).toBe(true);

  // On iOS, a sheet starts below the status bar, so it needs no padding for the status bar.
  let frame = (await see('modal-header')).parent;
  const getPadding = () =>
    require('react-native').StyleSheet.flatten(frame?.props.style)?.paddingTop;
  while (frame && getPadding() === undefined) frame = frame.parent;
  expect(getPadding()).toBe(isAndroid ? phone.insets.top : 0);
  // On iOS, the window behind a sheet is black, so the status bar needs light text.
  expect(phone.statusBarStyle).toBe(isAndroid ? 'dark-content' : 'light-content');
}

/** The web page handles the first press, and the modal the second. Both are tracked once. */
async function pressBackTwice() {
  const { recorder } = require('platform/simulation/recorder');
  const { props } = await see('web-view');
  const load = (path: string, canGoBack: boolean) => {
    const nativeEvent = { url: `https://www.orvo.example${path}`, canGoBack };
    return app.act(async () => props.onLoadingStart({ nativeEvent }));
  };

  recorder.clear();
  await load('/help/bill', true);
  await app.tell('hardwareBackPress');
  await load('/help', false);
  await see('web-view');
  await app.tell('hardwareBackPress');
  const tracked = JSON.stringify(recorder.read('analytics', 'action'));
  expect(tracked.match(/device-bottom-nav-bar/g)).toHaveLength(2);
}

async function leaveWebPage() {
  if (isAndroid) await pressBackTwice();
  else await press('close-modal-button');
  await vanishes('web-view');
  expect(phone.wasLeft).toBe(false);
  expect(phone.statusBarStyle).toBe('dark-content');
}

async function followPageIntoApp() {
  await follow('https://www.orvo.example/help');
  const url = 'https://www.orvo.example/app/article?id=better-wifi';
  const nativeEvent = { url, isTopFrame: true, lockIdentifier: 1 };
  const { props } = await see('web-view');
  await app.act(async () => props.onShouldStartLoadWithRequest({ nativeEvent }));

  await see(/Give your hub some air/);
  // On iOS, a screen on top of a sheet also starts below the status bar, so it needs no top inset.
  const { edges } = (await see('screen-better-wifi')).props;
  expect(edges.top).toBe(isAndroid ? 'additive' : 'off');
  expect(phone.wasLeft).toBe(false);
}

async function restart() {
  await app.tell('appStateDidChange', { app_state: 'background' });
  await app.until(() => expect(phone.storage.get('KOVA_OFFLINE_CACHE')).toContain('Amara'));
  await app.close();

  app = launch();
  await see(/Hello Amara/);
}

async function signOut() {
  await pressSignOut();

  const kept = () => [phone.storage, phone.keychain].flatMap((place) => [...place.values()]).join();
  await app.until(() => expect(kept()).not.toMatch(/Amara|accessToken/));
  expect(phone.cookies.size).toBe(0);
}

test('Amara can sign in, use the tabs and web pages, restart the app and sign out', async () => {
  const steps = [
    signIn,
    openEachTab,
    openWebPage,
    leaveWebPage,
    followPageIntoApp,
    restart,
    signOut,
  ];
  await walk(steps);
}, 300_000);
