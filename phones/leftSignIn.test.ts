import { accompany } from './device/accompany';
import { finishSignIn } from './device/browser';
import { createPhone } from './device/phone';

const isAndroid = process.env.EXPO_OS === 'android';
const phone = createPhone();
const { launch, see, press } = accompany(phone);

type Return = { hasAppEnded: boolean; opensPageAgain: boolean; leavesAgain?: boolean };

const returns: [string, Return][] = isAndroid
  ? [
      ['from the list of recent apps', { hasAppEnded: false, opensPageAgain: false }],
      ['by pressing “Continue” again', { hasAppEnded: false, opensPageAgain: true }],
      [
        'by pressing “Continue” again after each of two visits',
        { hasAppEnded: false, opensPageAgain: true, leavesAgain: true },
      ],
      ['after Android has ended the app', { hasAppEnded: true, opensPageAgain: false }],
      ['after a restart of the app', { hasAppEnded: true, opensPageAgain: true }],
    ]
  : [
      // The page still covers the app.
      ['by returning to the app', { hasAppEnded: false, opensPageAgain: false }],
      ['after a restart of the app', { hasAppEnded: true, opensPageAgain: true }],
    ];

test.each(returns)(
  'a customer can look up a code in another app and finish the sign-in page %s',
  async (_, { hasAppEnded, opensPageAgain, leavesAgain }) => {
    Object.assign(phone, createPhone(), { isOwnerBusy: true });
    let app = launch();
    const changeAppState = (app_state: string) => app.tell('appStateDidChange', { app_state });
    const leavePage = async () => {
      await changeAppState('background');
      await changeAppState('active');
    };
    const openPage = async () => {
      const { receiveRedirect } = phone;
      await press('oauth-login');
      await app.until(() => expect(phone.receiveRedirect).not.toBe(receiveRedirect));
    };

    await press(/^Accept all$/);
    await openPage();
    if (hasAppEnded) {
      await app.close();
      if (opensPageAgain) app = launch();
    } else {
      await leavePage();
    }
    if (leavesAgain) {
      await openPage();
      await leavePage();
    }

    // Stands for what the customer has typed so far. An iPhone closes the page with the app.
    const typed = isAndroid ? '#typed' : '';
    phone.signInPage += typed;
    if (opensPageAgain) await openPage();
    else if (isAndroid) await changeAppState('background');
    expect(phone.signInPage).toContain(typed);
    await finishSignIn(phone);
    if (hasAppEnded && !opensPageAgain) app = launch();
    await see('notifications-permission-scroll-view');
    expect(phone.alerts).toEqual([]);
    // An old page must not sign anybody in after a sign-out.
    expect([...phone.keychain.keys()].join()).not.toContain('sign-in-page');
    await app.close();
  },
  300_000,
);

test('a customer can finish the sign-in in the browser that an email’s link has opened', async () => {
  Object.assign(phone, createPhone(), { isOwnerBusy: true });
  const app = launch();
  await press(/^Accept all$/);
  await press('oauth-login');
  await app.until(() => expect(phone.signInPage).not.toBe(''));
  let url = '';
  phone.receiveRedirect = (redirect) => (url = redirect);
  await finishSignIn(phone);
  // Any web page or app can open such an address. This one must not close our page.
  if (!isAndroid) await app.tell('url', { url: 'vedezozaz://oauth2?code=1&state=1' });
  await app.tell('url', { url });
  await see('notifications-permission-scroll-view');
  expect(phone.alerts).toEqual([]);
  await app.close();
}, 300_000);
