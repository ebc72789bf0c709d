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

const shared = shareRenewals({
  ...client,
  // A browser cannot open the app by its own scheme; a page of ours stands for it.
  authorise: (settings, lateParameters) =>
    client.authorise(
      { ...settings, redirectUrl: `${location.origin}/signed-in.html` },
      lateParameters,
    ),
});

export const signIn: SignIn = {
  ...shared,
  revoke(settings, token) {
    // At once, since the page may be closed, and again after a renewal that was still under way.
    forgetAnswers();
    return shared.revoke(settings, token).finally(forgetAnswers);
  },
};
