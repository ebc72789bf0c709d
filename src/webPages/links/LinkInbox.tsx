import { rememberSignOuts } from 'core/session/signInNumber';
import { isSignInRedirect } from 'core/signIn/isSignInRedirect';
import { noop } from 'helpers/values';
import { incomingAddresses } from 'platform/incomingAddresses';
import { createContext, type PropsWithChildren, useLayoutEffect, useState } from 'react';

async function getLaunchLink() {
  const url = await incomingAddresses.getLaunchAddress().catch(noop);
  return url && !isSignInRedirect(url) ? url : null;
}

/** Returns a function that returns the link until the customer signs out. */
function keep(link: string | Promise<string | null>) {
  const isValid = rememberSignOuts();
  return async () => (isValid() ? link : null);
}

function createInbox() {
  let getLatest = keep(getLaunchLink());
  let isOpened = false;
  return {
    /** Returns the latest link that the app has not opened yet. At first, this is the launch link. */
    getLink: async () => (isOpened ? null : getLatest()),
    setLink(url: string) {
      getLatest = keep(url);
      isOpened = false;
    },
    /** Call this once the tabs are open, because the navigation container then opens each link. */
    clear() {
      isOpened = true;
    },
    /** Call this when the app renders again after a crash, so that it opens the last link again. */
    restore() {
      isOpened = false;
    },
  };
}

export const LinkInboxContext = createContext({
  getLink: async (): Promise<string | null> => null,
  clear: noop,
  restore: noop,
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
