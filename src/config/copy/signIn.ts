export const login = "Let's get you set up";

const continueLabel = 'Continue';

export { continueLabel as continue };

/** The accessibility label of the web pages that a customer completes before the app opens. */
export const onboardingJourney = 'Set up your account';

export const accessDenied = 'Your account is not authorised to access the My Orvo App.';
export const accessDeniedHelpId = (helpId: string) => `Help ID: ${helpId}`;
export const accessDeniedLogout = 'Logout';

export const emailMismatch = {
  title: "You're already signed in with a different account",
  body: 'You can either sign in with the email you used when purchasing Orvo, or remain signed in with your existing ID.',
  continueCTA: 'Remain logged in as this user',
  logoutCTA: 'Sign in with your Orvo account',
} as const;

export const partyIdAccountLinking = { noPartyIdFound: 'No PartyId Found' } as const;

export const sessionEnded = {
  title: 'Please sign in again',
  body: "To keep your account safe, we've signed you out. Sign in to see what's new and make changes.",
  laterButton: 'Not now',
  signInButton: 'Sign in',
} as const;
