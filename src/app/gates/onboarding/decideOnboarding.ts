import type { UserState } from 'core/store/userSlice';
import { hasKexActions, hasLegacyActions } from './pendingActions';

export type OnboardingFacts = Pick<
  UserState,
  'actions' | 'canAccessApp' | 'canAccessAppOverride'
> & {
  /** Undefined while the store is being restored. */
  isAuthenticated?: boolean;
  /** True while the profile, which contains the permissions, is loading for the first time. */
  awaitsPermissions: boolean;
  /** True if the profile has not loaded in time. */
  isProfileOverdue: boolean;
  /**
   * True while new pending actions or permissions are being fetched, so the stored ones may be out
   * of date.
   */
  awaitsActions: boolean;
  /**
   * True right after a sign-in, until the pending actions arrive. None are stored yet, so it is not
   * known whether a journey is due.
   */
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

/** Permissions that are not known yet are not refused. */
export const isRefused = (user: Pick<UserState, 'canAccessApp' | 'canAccessAppOverride'>) =>
  user.canAccessApp === false && user.canAccessAppOverride === false;

/** Returns what to show. The first matching rule applies. */
export function decideOnboarding(now: OnboardingFacts): OnboardingStep {
  if (now.isAuthenticated === undefined) return 'hydration';
  if (!now.isAuthenticated) return 'app';
  if (isRefused(now) && now.awaitsActions) return now.isProfileOverdue ? 'noProfile' : 'logo';
  if (hasLegacyActions(now.actions) && !now.skipsLegacy) return 'legacyJourney';
  if (hasKexActions(now.actions)) return 'kexJourney';
  if (now.canAccessApp === undefined && now.awaitsPermissions) {
    return now.isProfileOverdue ? 'noProfile' : 'logo';
  }
  if (now.awaitsFirstActions) return 'logo';
  // The legacy journey gives access, but the operator may skip it, or notice its end late.
  if (isRefused(now) && !hasLegacyActions(now.actions)) return 'accessDenied';
  return now.hasEmailMismatch ? 'emailMismatch' : 'app';
}
