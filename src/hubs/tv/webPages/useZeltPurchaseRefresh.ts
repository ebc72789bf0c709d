import { NavigationContext } from '@react-navigation/native';
import { focusManager } from '@tanstack/react-query';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { BUY_LUMIRA_EVENT, readMessageTag } from 'webPages/webView/bridge/messages';

export const DATA_REFRESH_INTERVAL = 10_000;

export type Buyer = { hasZelt: boolean; refetchProfile(): unknown };

/** Polls the profile after the web page has reported a purchase, until the profile contains it. */
export function useZeltPurchaseRefresh({ hasZelt, refetchProfile }: Buyer) {
  const [isRefreshingPackages, setIsRefreshingPackages] = useState(false);
  if (isRefreshingPackages && hasZelt) setIsRefreshingPackages(false);

  const navigation = use(NavigationContext);
  // A hidden tab does not render the new profile, so it would never stop. While the app is hidden,
  // nobody waits.
  const poll = useEffectEvent(
    () => focusManager.isFocused() && navigation?.isFocused() !== false && refetchProfile(),
  );
  useEffect(() => {
    if (!isRefreshingPackages) return;
    const timer = setInterval(() => poll(), DATA_REFRESH_INTERVAL);
    return () => clearInterval(timer);
  }, [isRefreshingPackages]);

  function processProspectWebEvent(data: string) {
    if (readMessageTag({ data }) === BUY_LUMIRA_EVENT) setIsRefreshingPackages(true);
  }

  return { processProspectWebEvent, isRefreshingPackages };
}
