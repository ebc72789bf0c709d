import { createSignIn } from './createSignIn';
import type { SignIn } from './port';
import { forgetAnswers, sendOnce } from './sendOnce';
import { shareRenewals } from './shareRenewals';
import { showPopUp } from './showPopUp';

async function digest(text: string) {
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return btoa(String.fromCharCode(...new Uint8Array(hash)));
}

const client = createSignIn({ showPage: showPopUp, digest, sendOnce });

export const signIn: SignIn = shareRenewals({
  ...client,
  // A browser cannot open the app by its own scheme; a page of ours stands for it.
  authorise: (settings, lateParameters) =>
    client.authorise(
      { ...settings, redirectUrl: `${location.origin}/signed-in.html` },
      lateParameters,
    ),
  revoke: (settings, token) => {
    forgetAnswers();
    return client.revoke(settings, token);
  },
});
