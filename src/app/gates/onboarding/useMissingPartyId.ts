import { useTrackedUserProducts } from 'core/customer/useTrackedUserProducts';
import { useAppSelector } from 'core/store';
import { selectAuth } from 'core/store/selectAuth';
import { NON_SCREEN_LOCATIONS } from 'helpers/events';
import { isDefined } from 'helpers/values';
import { useEffect, useEffectEvent, useState } from 'react';
import type { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { useLookUpPartyId } from '../../accountLinking/useLookUpPartyId';
import { hasKexActions } from './pendingActions';

/**
 * Looks up the party id if the sign-in did not return one. Returns true while the lookup may still
 * find it.
 */
export function useMissingPartyId(authFlow: ReturnType<typeof useAuthFlow>): boolean {
  const { isAuthFlowComplete = false, hasPrimeSettled } = authFlow;
  const isMissing = useAppSelector((state) => selectAuth(state).isAuthenticatedUserMissingPartyId);
  const accessToken = useAppSelector(({ auth }) => auth.tokens && auth.oAuth2Tokens?.accessToken);
  const isUnverified = useAppSelector(({ user }) => hasKexActions(user.actions));
  const lookUpPartyId = useLookUpPartyId('auth-onboarding-wrapper');
  const [lookedUpWith, setLookedUpWith] = useState<string>();

  const products = useTrackedUserProducts(
    {},
    { enabled: isAuthFlowComplete && isMissing },
    NON_SCREEN_LOCATIONS.ONBOARDING_WRAPPER,
  );
  const isMobileOnly = products.data?.portfolio.isMobileOnly;
  const isDue = isMissing && isAuthFlowComplete && !isUnverified && isDefined(isMobileOnly);

  const lookUp = useEffectEvent(async (isMobile: boolean, token: string) => {
    if (await lookUpPartyId(isMobile)) setLookedUpWith(token);
  });
  // If the lookup finds nothing, it is repeated with the next access token.
  useEffect(() => {
    if (isDue && accessToken) lookUp(isMobileOnly, accessToken);
  }, [isDue, accessToken, isMobileOnly]);

  if (!isMissing || lookedUpWith === accessToken) return false;
  return isAuthFlowComplete ? products.isLoading || isDue : !hasPrimeSettled;
}
