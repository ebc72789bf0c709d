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
  /** The address to which the provider redirects the customer on phones. */
  redirectUrl: string;
  scopes: readonly string[];
  additionalParameters: Record<string, string>;
};

/** The client of the operator's identity provider. Rejects with a `SignInError`. */
export type SignIn = {
  /**
   * Shows the provider's sign-in page. Call it directly in the press handler, or browsers block the
   * window as a pop-up. Slow parameters can follow later. If the customer has finished an earlier
   * page in the meantime, pass on its redirect instead of showing another page.
   */
  authorise(
    settings: SignInSettings,
    lateParameters?: Promise<Record<string, string>>,
    redirect?: string,
  ): Promise<TokenSet>;
  /**
   * Looks up the provider's endpoints ahead of the next `refresh`. Sends no data about the
   * customer.
   */
  prepare(settings: SignInSettings): void;
  refresh(settings: SignInSettings, refreshToken: string): Promise<TokenSet>;
  revoke(settings: SignInSettings, token: string): Promise<void>;
};
