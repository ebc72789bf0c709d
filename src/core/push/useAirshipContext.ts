import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

export type AirshipContextValue = {
  /** Clears the number on the app's icon, where the phone shows one. Always resolves to false. */
  validateHasUnreadMessage(): Promise<boolean>;
  /** The link of the message that opened the app, until it has been followed. */
  getPushDeeplinkUrl(): string | undefined;
  setPushDeeplinkUrl(url?: string): void;
};

export const AirshipContext = createContext<AirshipContextValue>({
  validateHasUnreadMessage: async () => false,
  getPushDeeplinkUrl: () => undefined,
  setPushDeeplinkUrl: noop,
});

export const useAirshipContext = () => useContext(AirshipContext);
