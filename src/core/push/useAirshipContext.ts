import { createContext, useContext } from 'react';

export type AirshipContextValue = {
  /** Clears the number on the app's icon, where the phone shows one. Always resolves to false. */
  validateHasUnreadMessage(): Promise<boolean>;
};

export const AirshipContext = createContext<AirshipContextValue>({
  validateHasUnreadMessage: async () => false,
});

export const useAirshipContext = () => useContext(AirshipContext);
