import { createSignIn } from './createSignIn';
import type { SignIn } from './port';
import { forgetAnswers, sendOnce } from './sendOnce';
import { shareRenewals } from './shareRenewals';
import { showPopUp } from './showPopUp';

const client = createSignIn({ showPage: showPopUp, sendOnce });

const shared = shareRenewals({
  ...client,
  // A browser cannot open the app through its own link scheme, so the provider redirects to a page
  // of ours.
  authorise: (settings, lateParameters) =>
    client.authorise(
      { ...settings, redirectUrl: `${location.origin}/signed-in.html` },
      lateParameters,
    ),
});

export const signIn: SignIn = {
  ...shared,
  revoke(settings, token) {
    // Call this now, because the customer may close the page, and again when a renewal in flight
    // has ended.
    forgetAnswers();
    return shared.revoke(settings, token).finally(forgetAnswers);
  },
};
