import { restart } from 'platform/restart';
import { useEffect } from 'react';

/** Browser tabs share one sign-in. When it begins or ends in one of them, the others start anew. */
export function useOtherTabs(isAuthenticated: boolean) {
  useEffect(() => {
    const otherTabs = new BroadcastChannel('sign-in');
    otherTabs.postMessage(isAuthenticated);
    otherTabs.onmessage = ({ data }) => {
      if (data !== isAuthenticated) restart();
    };
    return () => otherTabs.close();
  }, [isAuthenticated]);
}
