import { KovaRemoteConfig } from 'config/remote';
import { getIsStubbedVantor } from 'core/gateway/stubGateway';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import { useHasElapsed } from 'core/useHasElapsed';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { useState } from 'react';
import { readAppPermissions } from 'telemetry/authFlow/readAppPermissions';
import type { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { LOGO_TIMEOUT, useProfileDeadline } from '../useProfileDeadline';
import { decideOnboarding } from './decideOnboarding';
import { useEmailIdentity } from './useEmailIdentity';

const FIRST_ACTIONS_TIMEOUT = 3000;

/** Asks again after a journey: a service that never responds must not hold the logo for ever. */
const refetchWithTimeout = (...requests: Promise<unknown>[]) =>
  within(LOGO_TIMEOUT, Promise.allSettled(requests)).catch(noop);

/** Gathers what the onboarding gate decides by. */
export function useOnboarding(authFlow: ReturnType<typeof useAuthFlow>) {
  const { isAuthenticated, fetchPrimeActions, hasPrimeSettled } = authFlow;
  const user = useAppSelector(({ user }) => user);
  const profile = useUserProfileQuery({}, { enabled: isAuthenticated, select: readAppPermissions });
  const { emailAlias, identityEmailFromToken, seenScreen, setSeenEmailMismatchScreen } =
    useEmailIdentity(isAuthenticated);
  const [isFirstEntry] = useState(user.canAccessApp === undefined);
  const hasTimedOut = useHasElapsed(FIRST_ACTIONS_TIMEOUT);
  const hasLogoTimedOut = useHasElapsed(LOGO_TIMEOUT);
  const { overdue, retry } = useProfileDeadline();
  const [legacyFinished, setLegacyFinished] = useState(false);
  const [isRefetching, setIsRefetching] = useState(false);

  /** The journey may just have given the customer their access. */
  async function finishLegacy() {
    setLegacyFinished(true);
    setIsRefetching(true);
    await refetchWithTimeout(profile.refetch(), fetchPrimeActions.mutateAsync({}));
    setIsRefetching(false);
  }

  // The store learns of a new profile one drawing later: too late to keep the wrong screen away.
  const { canAccessApp, canAccessAppOverride } = profile.data ?? user;
  const step = decideOnboarding({
    isAuthenticated,
    actions: user.actions,
    canAccessApp,
    canAccessAppOverride,
    awaitsPermissions: !profile.isFetched && !profile.isPaused,
    isProfileOverdue: !!overdue,
    awaitsActions:
      (!hasPrimeSettled && !hasLogoTimedOut) || (isRefetching && !fetchPrimeActions.isPaused),
    awaitsFirstActions: isFirstEntry && !hasTimedOut && !hasPrimeSettled,
    skipsLegacy:
      legacyFinished ||
      KovaRemoteConfig.FEATURE_FLAG_SKIP_LEGACY_ONBOARDING ||
      getIsStubbedVantor(),
    hasEmailMismatch:
      !seenScreen &&
      !!identityEmailFromToken &&
      !!emailAlias?.email &&
      identityEmailFromToken !== emailAlias.email,
  });

  return { step, overdue, retry, finishLegacy, setSeenEmailMismatchScreen };
}
