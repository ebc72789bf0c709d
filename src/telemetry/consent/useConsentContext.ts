import { noop } from 'helpers/values';
import type { ConsentUserData } from 'platform/consent/port';
import { createContext, useContext } from 'react';

export type Consent = {
  /** Opens the privacy manager. */
  navigateToConsentManager(): void;
  /** What the consent service knows of the customer's choice: empty before they have made one. */
  getUserData(): Promise<ConsentUserData>;
  /** Applies that choice again. */
  restoreConsentData(): void;
};

export const ConsentContext = createContext<Consent>({
  navigateToConsentManager: noop,
  getUserData: () => Promise.reject(new Error('getUserData not implemented')),
  restoreConsentData: noop,
});

export const useConsentContext = () => useContext(ConsentContext);
