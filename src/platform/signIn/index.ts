import { dismissAuthSession, openAuthSessionAsync, WebBrowserResultType } from 'expo-web-browser';
import { incomingAddresses } from 'platform/incomingAddresses';
import { keychain } from 'platform/keychain';
import { Platform } from 'react-native';
import { createSignIn } from './createSignIn';
import { createVerifier } from './createVerifier';
import { SignInError } from './SignInError';

/**
 * The state of the latest page, and how often the app has opened a page with it. The state is the same
 * until the customer has finished one of these pages.
 */
let latest = { state: '', count: 0 };

async function open(address: string, redirectUrl: string) {
  const state = new URL(address).searchParams.get('state') ?? '';
  latest = { state, count: state === latest.state ? latest.count + 1 : 1 };

  let redirect = '';
  // The link in an email opens the phone's own browser, where the customer may finish the sign-in
  // while our page is still open. Expo expects that redirect only on Android.
  const stopWatching = incomingAddresses.subscribe((url) => {
    if (Platform.OS !== 'ios' || !url.startsWith(redirectUrl) || !url.includes(state)) return;
    redirect = url;
    dismissAuthSession();
  });
  try {
    const outcome = await openAuthSessionAsync(address, redirectUrl, {
      preferEphemeralSession: true,
      // Android shows a page that is still open again, instead of a new one. The customer can then
      // enter a code that they have looked up. But the page may have expired, or wait for an email
      // that they have already answered. So every second page from the third on opens in the app's own
      // task. It is always new there, but closes if the customer returns by the app's icon.
      createTask: latest.count < 3 || latest.count % 2 === 0,
    });
    return redirect ? { type: 'success' as const, url: redirect } : outcome;
  } catch {
    throw new SignInError('noBrowser');
  } finally {
    stopWatching();
  }
}

export const signIn = createSignIn({
  // Android may end the app while a page is open, for example when the customer looks up a code.
  verifier: createVerifier(keychain),
  async showPage(address, redirectUrl) {
    const outcome = await open(await address, redirectUrl);
    if (outcome.type === 'success') return outcome.url;
    throw new SignInError(outcome.type === WebBrowserResultType.CANCEL ? 'cancelled' : 'left');
  },
});
