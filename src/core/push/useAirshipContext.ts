import type { InboxMessage } from 'platform/push/port';
import { createContext, useContext } from 'react';

export type AirshipContextValue = {
  /**
   * Returns the token that identifies the customer to the push service: the stored token, or else a
   * hash of the party id.
   */
  getUaUserToken(): Promise<string> | undefined;
  setUaUserToken(token: string): string | null;
  resetUaUserToken(): void;
  /** True if this message in the message centre is for this customer. */
  shouldShowMessage(message: Pick<InboxMessage, 'extras' | 'sentDate'>): boolean;
  /** Clears the badge on the app icon on iOS. Always resolves to false. */
  validateHasUnreadMessage(): Promise<boolean>;
  /**
   * The link of the push message that opened the app. Undefined once the app has opened that link.
   */
  getPushDeeplinkUrl(): string | undefined;
  setPushDeeplinkUrl(url?: string): string | null | undefined;
  /**
   * Returns the id of the message in the message centre that the customer has opened last. Undefined
   * from the second call on, and once they have opened a link instead.
   */
  takeMessageId(): string | undefined;
  /** The stored token at the provider's last render. `getUaUserToken` returns the current one. */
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
  takeMessageId: () => undefined,
  uaUserToken: '',
});

export const useAirshipContext = () => useContext(AirshipContext);
