import { restart } from 'platform/restart';
import { useEffect } from 'react';

/** Browser tabs share one sign-in. When it begins or ends in one of them, the others start anew. */
export function useOtherTabs(signInId: string | undefined) {
  useEffect(() => {
    const otherTabs = new BroadcastChannel('sign-in');
    otherTabs.postMessage(signInId);
    otherTabs.onmessage = ({ data }) => {
      if (data !== signInId) restart();
    };
    return () => otherTabs.close();
  }, [signInId]);
}
