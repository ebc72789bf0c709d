export type TokenSet = {
  accessToken: string;
  refreshToken?: string;
  idToken?: string;
  tokenType?: string;
  accessTokenExpirationDate?: string;
};

export type SignInSettings = {
  issuer: string;
  clientId: string;
  /** Where the identity provider sends the customer back to, on phones. */
  redirectUrl: string;
  scopes: readonly string[];
  additionalParameters?: Record<string, string>;
};

/** Talks to the identity provider. Fails with a `SignInError`. */
export type SignIn = {
  /** Shows the provider's sign-in page. */
  authorise(settings: SignInSettings): Promise<TokenSet>;
  refresh(settings: SignInSettings, refreshToken: string): Promise<TokenSet>;
  revoke(settings: SignInSettings, token: string): Promise<void>;
};
