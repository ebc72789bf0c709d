import { hasKexActions, hasLegacyActions } from 'core/session/pendingActions';
import type { UserState } from 'core/store/userSlice';

export type OnboardingFacts = Pick<
  UserState,
  'actions' | 'canAccessApp' | 'canAccessAppOverride'
> & {
  /** Absent while the store is being restored. */
  isAuthenticated?: boolean;
  /** The profile, which holds the permissions, is on its way for the first time. */
  awaitsPermissions: boolean;
  /** The wait for the profile has lasted too long. */
  isProfileOverdue: boolean;
  /** The stored actions, or the refusal itself, may be about to change. */
  awaitsActions: boolean;
  /** Right after a sign-in, nothing stored tells whether a journey is due. */
  awaitsFirstActions: boolean;
  skipsLegacy: boolean;
  hasEmailMismatch: boolean;
};

export type OnboardingStep =
  | 'hydration'
  | 'logo'
  | 'noProfile'
  | 'legacyJourney'
  | 'kexJourney'
  | 'accessDenied'
  | 'emailMismatch'
  | 'app';

/** The first rule that holds wins. */
export function decideOnboarding(now: OnboardingFacts): OnboardingStep {
  const isRefused = now.canAccessApp === false && now.canAccessAppOverride === false;

  if (now.isAuthenticated === undefined) return 'hydration';
  if (!now.isAuthenticated) return 'app';
  if (isRefused && now.awaitsActions) return 'logo';
  if (hasLegacyActions(now.actions) && !now.skipsLegacy) return 'legacyJourney';
  if (hasKexActions(now.actions)) return 'kexJourney';
  if (now.canAccessApp === undefined && now.awaitsPermissions) {
    return now.isProfileOverdue ? 'noProfile' : 'logo';
  }
  if (now.awaitsFirstActions) return 'logo';
  if (isRefused) return 'accessDenied';
  return now.hasEmailMismatch ? 'emailMismatch' : 'app';
}
