import { openAuthSessionAsync, WebBrowserResultType } from 'expo-web-browser';
import { createSignIn } from './createSignIn';
import { SignInError } from './SignInError';

async function open(address: string, redirectUrl: string) {
  try {
    return await openAuthSessionAsync(address, redirectUrl, { preferEphemeralSession: true });
  } catch {
    throw new SignInError('noBrowser');
  }
}

export const signIn = createSignIn({
  async showPage(address, redirectUrl) {
    const outcome = await open(await address, redirectUrl);
    if (outcome.type === 'success') return outcome.url;
    throw new SignInError(outcome.type === WebBrowserResultType.CANCEL ? 'cancelled' : 'left');
  },
});
