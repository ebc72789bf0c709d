import { accompany } from './device/accompany';
import { createPhone } from './device/phone';

const isAndroid = process.env.EXPO_OS === 'android';
const phone = createPhone();
const { launch, see, press } = accompany(phone);

/** Replaces the system's browser with one in which the sign-in page stays open until `finish`. */
function keepPageOpen({ tell }: ReturnType<typeof launch>, opened: string[] = []) {
  const browser = require('expo-web-browser/build/ExpoWebBrowser').default;
  const signInAt = browser.openAuthSessionAsync;
  let close = (_: object) => {};

  browser.openAuthSessionAsync = (page: string) => {
    opened.push(page);
    return new Promise((resolve) => (close = resolve));
  };
  browser.openBrowserAsync = async (page: string) => {
    opened.push(page);
    return { type: 'opened' };
  };

  // Android does not open another page while the first one is open, but shows the first again.
  const getRedirect = async () => (await signInAt(opened.at(isAndroid ? 0 : -1))).url;

  return {
    opened,
    getRedirect,
    async returnByIcon() {
      await tell('appStateDidChange', { app_state: 'background' });
      await tell('appStateDidChange', { app_state: 'active' });
    },
    async finish() {
      await tell('appStateDidChange', { app_state: 'background' });
      const url = await getRedirect();
      if (isAndroid) await tell('url', { url });
      else close({ type: 'success', url });
      await tell('appStateDidChange', { app_state: 'active' });
    },
  };
}

test.each([
  ['from the list of recent apps', 1],
  // On iOS, the page covers the button.
  ['by pressing "Continue" again', isAndroid ? 2 : 1],
])(
  'a customer can look up a code in another app and go back to the page %s',
  async (_, presses) => {
    Object.assign(phone, createPhone());
    const app = launch();
    await press(/^Accept all$/);
    const { opened, returnByIcon, finish } = keepPageOpen(app);
    for (let count = 1; count <= presses; count++) {
      await press('oauth-login');
      await app.until(() => expect(opened).toHaveLength(count));
      if (count === 1) await returnByIcon();
    }
    await finish();
    await see('notifications-permission-scroll-view');
    expect(phone.alerts).toEqual([]);
    await app.close();
  },
  300_000,
);

test.each([
  ['from the list of recent apps', true],
  ['by pressing "Continue" again', false],
])(
  'a page that outlives the app still signs the customer in if they go back to it %s',
  async (_, startsApp) => {
    Object.assign(phone, createPhone());
    let app = launch();
    await press(/^Accept all$/);
    let page = keepPageOpen(app);
    await press('oauth-login');
    await app.until(() => expect(page.opened).toHaveLength(1));
    await app.close();

    if (startsApp) phone.launchLink = await page.getRedirect();
    app = launch();
    if (!startsApp) {
      page = keepPageOpen(app, page.opened);
      await press('oauth-login');
      await app.until(() => expect(page.opened).toHaveLength(2));
      await page.finish();
    }
    await see('notifications-permission-scroll-view');
    expect(phone.alerts).toEqual([]);
    await app.close();
  },
  300_000,
);
