import { createContext, useContext } from 'react';

/** The first set-up after the hub's activation, or a return to finish it. */
export type Journey = 'Onboarding' | 'Resume';

export const OnboardingContext = createContext<{ journey: Journey }>({ journey: 'Onboarding' });

/** Why the onboarding's screens were opened. */
export const useOnboardingContext = () => useContext(OnboardingContext);
