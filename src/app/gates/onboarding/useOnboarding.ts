import { KovaRemoteConfig } from 'config/remote';
import { getIsStubbedVantor } from 'core/gateway/stubs/stubGateway';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { getSignInSignal } from 'core/session/currentSignIn';
import { useAppSelector } from 'core/store';
import { lookAgain } from 'helpers/lookAgain';
import { pause } from 'helpers/pause';
import { LOGO_TIMEOUT } from 'helpers/timeLimits';
import { noop } from 'helpers/values';
import { appState } from 'platform/appState';
import { useEffect, useEffectEvent, useState } from 'react';
import { readAppPermissions } from 'telemetry/authFlow/readAppPermissions';
import type { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { useProfileDeadline } from '../useProfileDeadline';
import { decideOnboarding, isRefused } from './decideOnboarding';
import { hasKexActions, hasLegacyActions } from './pendingActions';
import { useEmailIdentity } from './useEmailIdentity';

const FIRST_ACTIONS_TIMEOUT = 3000;
/** After a journey, the app waits this long for new access before it decides without it. */
const LATE_ACCESS_TIMEOUT = 8000;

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
  const [legacyFinished, setLegacyFinished] = useState(false);
  const skipsLegacy =
    legacyFinished || KovaRemoteConfig.FEATURE_FLAG_SKIP_LEGACY_ONBOARDING || getIsStubbedVantor();
  const isInJourney =
    hasKexActions(user.actions) || (hasLegacyActions(user.actions) && !skipsLegacy);

  // A journey may give the customer access to the app, so their permissions are refetched after it.
  const [wasInJourney, setWasInJourney] = useState(false);
  if (isInJourney && !wasInJourney) setWasInJourney(true);
  const isRefetching = wasInJourney && !isInJourney;
  const { overdue, retry } = useProfileDeadline(isRefetching);
  const refetchAccess = useEffectEvent(async () => {
    const signIn = getSignInSignal();
    const actions = fetchPrimeActions.mutateAsync({}).catch(noop);
    const hasAccess = async () => !isRefused((await profile.refetch()).data ?? user);
    const [isIn] = await Promise.all([hasAccess(), actions]);
    if (!isIn) await Promise.race([lookAgain(hasAccess, signIn), pause(LATE_ACCESS_TIMEOUT)]);
    setWasInJourney(false);
  });
  useEffect(() => {
    if (isRefetching) refetchAccess();
  }, [isRefetching]);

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
    skipsLegacy,
    hasEmailMismatch:
      !seenScreen &&
      !!identityEmailFromToken &&
      !!emailAlias?.email &&
      identityEmailFromToken !== emailAlias.email,
  });

  // The customer may have verified their email address on another device, or have been given access.
  const checkAgain = useEffectEvent(() => {
    profile.refetch();
    fetchPrimeActions.mutate({});
  });
  const isHeldUp = ['legacyJourney', 'kexJourney', 'accessDenied'].includes(step);
  useEffect(() => {
    if (isHeldUp) return appState.subscribe((isActive) => void (isActive && checkAgain()));
  }, [isHeldUp]);

  const finishLegacy = () => setLegacyFinished(true);
  return { step, overdue, retry, finishLegacy, setSeenEmailMismatchScreen };
}
