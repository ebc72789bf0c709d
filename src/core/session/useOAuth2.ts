import type { TokenSet } from 'platform/signIn/port';
import { createContext, useContext } from 'react';

export type OAuth2 = {
  /**
   * Always resolves. If the sign-in fails, the customer has seen an error message. Pass a redirect if
   * the customer has finished an earlier sign-in page in the meantime.
   */
  login(redirect?: string): Promise<void>;
  /** Always resolves. */
  logout(): Promise<void>;
  revoke(token: string): Promise<void>;
  /** Resolves to undefined if the customer has been signed out. */
  refresh(): Promise<TokenSet | undefined>;
  refreshIfCloseToExpiry(): Promise<TokenSet | undefined>;
};

const nothing = async () => undefined;

export const OAuth2Context = createContext<OAuth2>({
  login: nothing,
  logout: nothing,
  revoke: nothing,
  refresh: nothing,
  refreshIfCloseToExpiry: nothing,
});

/** Returns the functions of the customer's session. They are the same in every render. */
export const useOAuth2 = () => useContext(OAuth2Context);
