import { KovaRemoteConfig } from 'config/remote';
import { getIsStubbedVantor } from 'core/gateway/stubs/stubGateway';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import { LOGO_TIMEOUT } from 'helpers/timeLimits';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { appState } from 'platform/appState';
import { useEffect, useEffectEvent, useState } from 'react';
import { readAppPermissions } from 'telemetry/authFlow/readAppPermissions';
import type { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { useProfileDeadline } from '../useProfileDeadline';
import { decideOnboarding } from './decideOnboarding';
import { useEmailIdentity } from './useEmailIdentity';

const FIRST_ACTIONS_TIMEOUT = 3000;

/**
 * Waits for the refetches after a journey, but not forever, because the logo covers the app until
 * then.
 */
const refetchWithTimeout = (...requests: Promise<unknown>[]) =>
  within(LOGO_TIMEOUT, Promise.allSettled(requests)).catch(noop);

/** Collects the facts for `decideOnboarding` and returns what to show. */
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

  /**
   * Refetches the permissions, because the journey may have given the customer access to the app.
   */
  async function finishLegacy() {
    setLegacyFinished(true);
    setIsRefetching(true);
    await refetchWithTimeout(profile.refetch(), fetchPrimeActions.mutateAsync({}));
    setIsRefetching(false);
  }

  // Use the profile's permissions if it has loaded. The store is updated one render later, so its
  // old permissions would briefly show the wrong screen.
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

  // The customer may have verified their email address on another device, or have been given access.
  // The permissions must load before the actions, because the journey closes as soon as there are no
  // actions left.
  const checkAgain = useEffectEvent(async () => {
    await profile.refetch();
    fetchPrimeActions.mutate({});
  });
  const isHeldUp = ['legacyJourney', 'kexJourney', 'accessDenied'].includes(step);
  useEffect(() => {
    if (isHeldUp) return appState.subscribe((isActive) => void (isActive && checkAgain()));
  }, [isHeldUp]);

  return { step, overdue, retry, finishLegacy, setSeenEmailMismatchScreen };
}
