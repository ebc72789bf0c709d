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
  ['nothing is decided before the store is restored', { isAuthenticated: undefined }, 'hydration'],
  ['access waits for no answer', { awaitsActions: true, awaitsPermissions: true }, 'app'],
  ['the override is access too', { ...refused, canAccessAppOverride: true }, 'app'],
  ['a first start waits for the permissions', { ...unknown, awaitsPermissions: true }, 'logo'],
  [
    'but not for ever',
    { ...unknown, awaitsPermissions: true, isProfileOverdue: true },
    'noProfile',
  ],
  ['and for word of a journey', { awaitsFirstActions: true }, 'logo'],
  ['permissions that never came refuse nobody', unknown, 'app'],
  ['a refusal waits for the actions', { ...refused, awaitsActions: true }, 'logo'],
  ['a refusal without actions', { ...refused, actions: null }, 'accessDenied'],
  [
    'an action without a journey opens nothing',
    { ...refused, ...pending('UPDATE_EMAIL') },
    'accessDenied',
  ],
  [
    'nor does a journey that is skipped',
    { ...refused, ...pending('ADD_EMAIL_ADDRESS'), skipsLegacy: true },
    'accessDenied',
  ],
  [
    'a journey comes before a refusal',
    { ...refused, ...pending('VALIDATE_ACCOUNT_OWNERSHIP') },
    'kexJourney',
  ],
  ['the legacy journey comes first', both, 'legacyJourney'],
  ['the other one follows it', { ...both, skipsLegacy: true }, 'kexJourney'],
  ['another address', { hasEmailMismatch: true }, 'emailMismatch'],
  ['a refusal outranks another address', { ...refused, hasEmailMismatch: true }, 'accessDenied'],
])('%s', (_, facts, step) => {
  expect(decideOnboarding({ ...welcome, ...facts })).toBe(step);
});
