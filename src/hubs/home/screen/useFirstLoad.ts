import { useIsConnected } from 'platform/network/useIsConnected';
import { useEffect, useState } from 'react';
import type { HomeSources } from './useHomeSources';

/** A service that stays silent costs its own piece, which takes its place when it comes. */
const LONGEST_WAIT = 5000;

/** Whether Home is still to appear. Once it has, it never gives way to the spinner again. */
export function useFirstLoad(home: HomeSources) {
  const { isConnected } = useIsConnected();
  const [hasAppeared, setHasAppeared] = useState(false);
  const [isPatient, setIsPatient] = useState(true);

  useEffect(() => {
    if (hasAppeared) return;
    const timer = setTimeout(() => setIsPatient(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [hasAppeared]);

  const page = home.homePageContent;
  const isError = home.profile.isUserProfileError || page.isLoadingError;
  const waitsForRest = home.isRestLoading && isPatient && isConnected && !isError;
  const isLoading = !hasAppeared && (home.isCustomerLoading || page.isPending || waitsForRest);
  if (!hasAppeared && !isLoading && !isError) setHasAppeared(true);

  return isLoading;
}
