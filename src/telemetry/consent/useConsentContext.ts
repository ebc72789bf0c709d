import { noop } from 'helpers/values';
import type { ConsentUserData } from 'platform/consent/port';
import { createContext, useContext } from 'react';

export type Consent = {
  /** Opens the privacy manager. */
  navigateToConsentManager(): void;
  /**
   * Returns the customer's choice from the consent service, or an empty object if they have not
   * made one.
   */
  getUserData(): Promise<ConsentUserData>;
  /** Applies the stored choice again. */
  restoreConsentData(): void;
};

export const ConsentContext = createContext<Consent>({
  navigateToConsentManager: noop,
  getUserData: () => Promise.reject(new Error('getUserData not implemented')),
  restoreConsentData: noop,
});

export const useConsentContext = () => useContext(ConsentContext);
