import { openAuthSessionAsync, WebBrowserResultType } from 'expo-web-browser';
import { keychain } from 'platform/keychain';
import { createSignIn } from './createSignIn';
import { createVerifier } from './createVerifier';
import { SignInError } from './SignInError';

async function open(address: string, redirectUrl: string) {
  try {
    return await openAuthSessionAsync(address, redirectUrl, { preferEphemeralSession: true });
  } catch {
    throw new SignInError('noBrowser');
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
