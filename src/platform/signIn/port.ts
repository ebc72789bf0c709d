export type TokenSet = {
  accessToken: string;
  refreshToken?: string;
  idToken?: string;
  tokenType?: string;
  /** ISO 8601. */
  accessTokenExpirationDate?: string;
};

export type SignInSettings = {
  issuer: string;
  clientId: string;
  /** Where phones take the customer back from the provider's page. */
  redirectUrl: string;
  scopes: readonly string[];
  additionalParameters: Record<string, string>;
};

/** Talks to the operator's identity provider. Fails with a `SignInError`. */
export type SignIn = {
  /**
   * Shows the provider's sign-in page. Call it in the press itself, or browsers take the page for
   * an advertisement; parameters that take their time may follow.
   */
  authorise(
    settings: SignInSettings,
    lateParameters?: Promise<Record<string, string>>,
  ): Promise<TokenSet>;
  /** Finds the provider's addresses ahead of the next `refresh`. It tells the provider nothing. */
  prepare(settings: SignInSettings): void;
  refresh(settings: SignInSettings, refreshToken: string): Promise<TokenSet>;
  revoke(settings: SignInSettings, token: string): Promise<void>;
};
