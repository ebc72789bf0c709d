import { dismissAuthSession, openAuthSessionAsync, WebBrowserResultType } from 'expo-web-browser';
import { incomingAddresses } from 'platform/incomingAddresses';
import { keychain } from 'platform/keychain';
import { Platform } from 'react-native';
import { createSignIn } from './createSignIn';
import { createVerifier } from './createVerifier';
import { SignInError } from './SignInError';

async function open(address: string, redirectUrl: string) {
  const state = new URL(address).searchParams.get('state') ?? '';
  let redirect = '';
  // The link in an email opens the phone's own browser, where the customer may finish the sign-in
  // while our page is still open. Expo expects that redirect only on Android.
  const stopWatching = incomingAddresses.subscribe((url) => {
    if (Platform.OS !== 'ios' || !url.startsWith(redirectUrl) || !url.includes(state)) return;
    redirect = url;
    dismissAuthSession();
  });
  try {
    // Android shows a page that is still open again, instead of a new one. The customer can then enter
    // what they have looked up in other apps. They can close a page that has expired by its cross.
    const outcome = await openAuthSessionAsync(address, redirectUrl, {
      preferEphemeralSession: true,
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
