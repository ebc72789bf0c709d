import { isSignInRedirect } from 'core/signIn/isSignInRedirect';
import { noop } from 'helpers/values';
import { incomingAddresses } from 'platform/incomingAddresses';
import { createContext, type PropsWithChildren, useLayoutEffect, useState } from 'react';

async function getLaunchLink() {
  const url = await incomingAddresses.getLaunchAddress().catch(noop);
  return url && !isSignInRedirect(url) ? url : null;
}

function createInbox() {
  let latest: string | null | Promise<string | null> = getLaunchLink();
  let wasSignedIn = false;
  return {
    /** Returns the latest link that the app has not opened yet. At first, this is the launch link. */
    getLink: async () => latest,
    setLink(url: string | null) {
      latest = url;
    },
    /** Call this once the tabs are open, because the navigation container then opens each link. */
    clear() {
      latest = null;
    },
    /**
     * Stores whether a customer is signed in. Returns true if they have signed out since the last
     * call, even if that was while a gate was closed.
     */
    updateSignIn(isSignedIn: boolean) {
      const hasSignedOut = wasSignedIn && !isSignedIn;
      wasSignedIn = isSignedIn;
      return hasSignedOut;
    },
  };
}

export const LinkInboxContext = createContext({
  getLink: async (): Promise<string | null> => null,
  setLink: (_: string | null) => {},
  clear: noop,
  updateSignIn: (_: boolean): boolean => false,
});

/**
 * Keeps the latest link until the app can open it. While the app starts or a gate is closed, there is
 * no navigation container that could.
 */
export function LinkInbox({ children }: PropsWithChildren) {
  const [inbox] = useState(createInbox);

  // A layout effect subscribes before the navigation container does, which may clear the link.
  useLayoutEffect(
    () => incomingAddresses.subscribe((url) => isSignInRedirect(url) || inbox.setLink(url)),
    [inbox],
  );

  return <LinkInboxContext value={inbox}>{children}</LinkInboxContext>;
}
