import { createContext, useContext } from 'react';

/** "Onboarding" is the first set-up after the activation. "Resume" is a later return to it. */
export type Journey = 'Onboarding' | 'Resume';

export const OnboardingContext = createContext<{ journey: Journey }>({ journey: 'Onboarding' });

/** Returns why the onboarding screens were opened. */
export const useOnboardingContext = () => useContext(OnboardingContext);
