import { forgetAddress } from 'design/navigation/forgetAddress';
import { restart } from 'platform/restart';
import { useEffect } from 'react';

/** Restarts the app when the customer signs in or out in another browser tab. */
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
}
