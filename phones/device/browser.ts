import { ask } from './ask';
import type { Emit, Phone } from './phone';

/** Signs the phone's owner in on the open page, which then returns to the app. */
export async function finishSignIn(phone: Phone) {
  const { headers } = await ask(phone.signInPage, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: `customer=${phone.owner}`,
  });
  phone.signInPage = '';
  phone.receiveRedirect(headers.location ?? '');
}

/** Simulates the native side of expo-web-browser. */
export function createBrowser(phone: Phone, emit: Emit) {
  const changeAppState = (app_state: string) => emit('appStateDidChange', { app_state });
  const finishNow = () => (phone.isOwnerBusy ? undefined : finishSignIn(phone));
  let dismiss = () => {};

  return {
    /** iOS shows the page inside the app. */
    openAuthSessionAsync: (page: string) =>
      new Promise((resolve) => {
        phone.signInPage = page;
        phone.receiveRedirect = (url) => resolve({ type: 'success', url });
        dismiss = () => resolve({ type: 'dismiss' });
        finishNow();
      }),
    dismissAuthSession: async () => dismiss(),

    /**
     * Android shows the page as another app, and does not open a second one. The redirect arrives as
     * a link, just before the app becomes active.
     */
    async openBrowserAsync(page: string) {
      phone.signInPage ||= page;
      phone.receiveRedirect = (url) => {
        emit('url', { url });
        changeAppState('active');
      };
      setTimeout(() => {
        changeAppState('background');
        finishNow();
      });
      return { type: 'opened' };
    },
  };
}

/**
 * Call this when the operating system ends the app. An iPhone's page closes with it. Android's page
 * stays open, and its redirect launches the app.
 */
export function endBrowserSession(phone: Phone, os: string) {
  if (os === 'ios') phone.signInPage = '';
  phone.receiveRedirect = (url) => {
    phone.launchLink = url;
  };
}
