import type { TokenSet } from 'platform/signIn/port';
import { createContext, useContext } from 'react';

export type OAuth2 = {
  /** Always resolves; the customer has seen what went wrong. */
  login(): Promise<void>;
  /** Always resolves. */
  logout(): Promise<void>;
  revoke(token: string): Promise<void>;
  /** Resolves to nothing after a forced sign-out. */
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

/** The customer's session. Its functions stay the same from one drawing to the next. */
export const useOAuth2 = () => useContext(OAuth2Context);
