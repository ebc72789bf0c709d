import { decideOnboarding, type OnboardingFacts, type OnboardingStep } from './decideOnboarding';

const welcome: OnboardingFacts = {
  isAuthenticated: true,
  canAccessApp: true,
  canAccessAppOverride: false,
  actions: [],
  awaitsPermissions: false,
  isProfileOverdue: false,
  awaitsActions: false,
  awaitsFirstActions: false,
  skipsLegacy: false,
  hasEmailMismatch: false,
};
const refused = { canAccessApp: false };
const unknown = { canAccessApp: undefined, canAccessAppOverride: undefined };
const pending = (...names: string[]) => ({ actions: names.map((name) => ({ name })) });
const both = pending('VERIFY_EMAIL', 'ADD_EMAIL_ADDRESS');

test.each<[string, Partial<OnboardingFacts>, OnboardingStep]>([
  ['waits until the store has been restored', { isAuthenticated: undefined }, 'hydration'],
  [
    'a customer with access does not wait for any response',
    { awaitsActions: true, awaitsPermissions: true },
    'app',
  ],
  ['the override also gives access', { ...refused, canAccessAppOverride: true }, 'app'],
  ['the first start waits for the permissions', { ...unknown, awaitsPermissions: true }, 'logo'],
  [
    'the first start stops waiting for the permissions after a timeout',
    { ...unknown, awaitsPermissions: true, isProfileOverdue: true },
    'noProfile',
  ],
  ['the first start waits for the pending actions', { awaitsFirstActions: true }, 'logo'],
  ['missing permissions do not deny access', unknown, 'app'],
  [
    'waits for the pending actions before denying access',
    { ...refused, awaitsActions: true },
    'logo',
  ],
  ['denies access if there are no pending actions', { ...refused, actions: null }, 'accessDenied'],
  [
    'a pending action without a journey does not give access',
    { ...refused, ...pending('UPDATE_EMAIL') },
    'accessDenied',
  ],
  [
    'the app opens although a skipped journey would have given access',
    { ...refused, ...pending('ADD_EMAIL_ADDRESS'), skipsLegacy: true },
    'app',
  ],
  [
    'a journey comes before denying access',
    { ...refused, ...pending('VALIDATE_ACCOUNT_OWNERSHIP') },
    'kexJourney',
  ],
  ['the legacy journey comes before the other one', both, 'legacyJourney'],
  ['the other journey follows the legacy one', { ...both, skipsLegacy: true }, 'kexJourney'],
  ['another address', { hasEmailMismatch: true }, 'emailMismatch'],
  [
    'denying access comes before the email mismatch',
    { ...refused, hasEmailMismatch: true },
    'accessDenied',
  ],
])('chooses the step of the onboarding: %s', (_, facts, step) => {
  expect(decideOnboarding({ ...welcome, ...facts })).toBe(step);
});
