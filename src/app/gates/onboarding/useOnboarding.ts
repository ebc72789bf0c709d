import { KovaRemoteConfig } from 'config/remote';
import { getIsStubbedVantor } from 'core/gateway/stubGateway';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import { usePatience } from 'core/usePatience';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { useState } from 'react';
import { readAppPermissions } from 'telemetry/authFlow/readAppPermissions';
import type { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { LONGEST_LOGO, useProfileDeadline } from '../useProfileDeadline';
import { decideOnboarding } from './decideOnboarding';
import { useEmailIdentity } from './useEmailIdentity';

const LONGEST_WAIT_FOR_FIRST_ACTIONS = 3000;

/** Asks again after a journey: a service that never responds must not hold the logo for ever. */
const askAgainWithin = (...requests: Promise<unknown>[]) =>
  within(LONGEST_LOGO, Promise.allSettled(requests)).catch(noop);

/** Gathers what the onboarding gate decides by. */
export function useOnboarding(authFlow: ReturnType<typeof useAuthFlow>) {
  const { isAuthenticated, fetchPrimeActions, hasPrimeSettled } = authFlow;
  const user = useAppSelector(({ user }) => user);
  const profile = useUserProfileQuery({}, { enabled: isAuthenticated, select: readAppPermissions });
  const { emailAlias, identityEmailFromToken, seenScreen, setSeenEmailMismatchScreen } =
    useEmailIdentity(isAuthenticated);
  const [isFirstEntry] = useState(user.canAccessApp === undefined);
  const isPatient = usePatience(LONGEST_WAIT_FOR_FIRST_ACTIONS);
  const awaitsAnyActions = usePatience(LONGEST_LOGO);
  const { overdue, askAgain } = useProfileDeadline();
  const [legacyFinished, setLegacyFinished] = useState(false);
  const [isAskingAgain, setIsAskingAgain] = useState(false);

  /** The journey may just have given the customer their access. */
  async function finishLegacy() {
    setLegacyFinished(true);
    setIsAskingAgain(true);
    await askAgainWithin(profile.refetch(), fetchPrimeActions.mutateAsync({}));
    setIsAskingAgain(false);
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
      (!hasPrimeSettled && awaitsAnyActions) || (isAskingAgain && !fetchPrimeActions.isPaused),
    awaitsFirstActions: isFirstEntry && isPatient && !hasPrimeSettled,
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

  return { step, overdue, askAgain, finishLegacy, setSeenEmailMismatchScreen };
}
