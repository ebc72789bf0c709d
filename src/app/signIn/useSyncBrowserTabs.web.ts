import { forgetAddress } from 'webPages/links/forgetAddress';
import { restart } from 'platform/restart';
import { useEffect } from 'react';

const setPageHidden = (isHidden: boolean) => {
  document.documentElement.style.display = isHidden ? 'none' : '';
};
const hidePage = () => setPageHidden(true);
const reloadIfKept = ({ persisted }: PageTransitionEvent) =>
  persisted ? location.reload() : setPageHidden(false);

/**
 * Restarts the app when the customer signs in or out in another browser tab, and when the browser
 * shows a page again that it has kept in memory.
 */
export function useSyncBrowserTabs(signInId: string | undefined) {
  useEffect(() => {
    const otherTabs = new BroadcastChannel('sign-in');
    otherTabs.postMessage(signInId);
    otherTabs.onmessage = ({ data }) => {
      if (data === signInId) return;
      // The next customer must not start on the last one's page.
      if (signInId) forgetAddress();
      restart();
    };
    return () => otherTabs.close();
  }, [signInId]);

  // Safari keeps a page in memory when the customer leaves it, and shows it again after "Back". By
  // then, another customer may have signed in, and the old page would sign them out.
  useEffect(() => {
    addEventListener('pagehide', hidePage);
    addEventListener('pageshow', reloadIfKept);
    return () => {
      removeEventListener('pagehide', hidePage);
      removeEventListener('pageshow', reloadIfKept);
    };
  }, []);
}
