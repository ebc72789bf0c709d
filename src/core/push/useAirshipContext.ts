import type { InboxMessage } from 'platform/push/port';
import { createContext, useContext } from 'react';

export type AirshipContextValue = {
  /** What senders of messages know the customer by: the token that is held, or one of the party id. */
  getUaUserToken(): Promise<string> | undefined;
  setUaUserToken(token: string): string | null;
  resetUaUserToken(): void;
  /** Whether a message of the message centre is meant for this customer. */
  shouldShowMessage(message: Pick<InboxMessage, 'extras' | 'sentDate'>): boolean;
  /** Clears the number on the app's icon, where the phone shows one. Always resolves to false. */
  validateHasUnreadMessage(): Promise<boolean>;
  /** The link of the message that opened the app, until it has been followed. */
  getPushDeeplinkUrl(): string | undefined;
  setPushDeeplinkUrl(url?: string): string | null | undefined;
  /** The token that was held when the provider was last drawn. */
  uaUserToken: string | undefined;
};

export const AirshipContext = createContext<AirshipContextValue>({
  getUaUserToken: () => undefined,
  setUaUserToken: () => null,
  resetUaUserToken: () => null,
  shouldShowMessage: () => false,
  validateHasUnreadMessage: async () => false,
  getPushDeeplinkUrl: () => '',
  setPushDeeplinkUrl: () => null,
  uaUserToken: '',
});

export const useAirshipContext = () => useContext(AirshipContext);
