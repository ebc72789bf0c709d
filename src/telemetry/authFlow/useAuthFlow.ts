import { useAppDispatch, useAppSelector } from 'core/store';
import { setUser } from 'core/store/userSlice';
import { isNotEmpty } from 'helpers/values';
import { useEffect, useEffectEvent, useState } from 'react';
import { useConsentContext } from '../consent/useConsentContext';
import { useTarget } from '../personalisation/useTarget';
import { useIdentifyCustomer } from './useIdentifyCustomer';
import { usePrimeActions } from './usePrimeActions';
import { useSetUserAppPermissions } from './useSetUserAppPermissions';

/**
 * Runs everything that follows a sign-in: consent, ids, permissions, pending actions and
 * personalisation.
 */
export function useAuthFlow(loadsPermissions = false) {
  const dispatch = useAppDispatch();
  const { restoreConsentData } = useConsentContext();
  const { setTargetData } = useTarget();
  const hasTokens = useAppSelector(({ auth }) => isNotEmpty(auth.tokens));
  const isAuthenticated = useAppSelector(({ user }) => user.isAuthenticated);
  const isFirstVisit = useAppSelector(({ user }) => user.isFirstVisit);
  const canAccessApp = useAppSelector(({ user }) => user.canAccessApp);
  const [isAuthFlowComplete, setIsAuthFlowComplete] = useState<boolean>();
  const [hasSettled, setHasSettled] = useState(false);

  const fetchPrimeActions = usePrimeActions((hasSucceeded) => {
    setHasSettled(true);
    if (hasSucceeded) setIsAuthFlowComplete(true);
  });
  const { mutate: prime, isSuccess, isError, isPaused } = fetchPrimeActions;

  useIdentifyCustomer();
  useSetUserAppPermissions(isAuthenticated && loadsPermissions);

  const authenticate = useEffectEvent(() => {
    if (!isAuthenticated) dispatch(setUser({ isAuthenticated: true }));
  });
  useEffect(() => {
    if (hasTokens) authenticate();
  }, [hasTokens]);

  const restoreConsent = useEffectEvent(restoreConsentData);
  useEffect(() => {
    if (isAuthenticated) restoreConsent();
  }, [isAuthenticated]);

  useEffect(() => {
    if (!isAuthenticated) return setIsAuthFlowComplete(false);
    prime({});
    if (!canAccessApp) setIsAuthFlowComplete(true);
  }, [isAuthenticated, canAccessApp, prime]);

  // Also personalise if the request for pending actions has failed, because the hubs wait for
  // personalisation.
  const hasPrimeEnded = isSuccess || isError;
  const personalise = useEffectEvent(setTargetData);
  useEffect(() => {
    if (isAuthenticated && hasPrimeEnded) personalise(canAccessApp === true);
  }, [isAuthenticated, hasPrimeEnded, canAccessApp]);

  return {
    isAuthFlowComplete,
    fetchPrimeActions,
    /**
     * True if the request for pending actions has succeeded or failed, or is paused while offline.
     */
    hasPrimeSettled: hasSettled || isPaused,
    isAuthenticated,
    isFirstVisit,
  };
}
