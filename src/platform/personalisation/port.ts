/** Screens wait for their locations, so stop waiting early if the service does not respond. */
export const TIMEOUT = 5000;

export type LocationRequest = {
  name: string;
  /** Returned if the service has no content for this customer. */
  defaultContent: string;
  /** Attributes that the service stores for the customer. */
  profileParameters?: Record<string, string>;
};

/** The content that the service proposes for one location. */
export type Proposition = { scope: string; items: readonly { content: string }[] };

/** The service that selects the content of certain locations for each customer. */
export type Personalisation = {
  setCustomerId(id: string): void;
  /**
   * Resolves with the content of each location, in the order of the requests. Rejects if one of
   * them fails. Calls run one after the other, so each takes the attributes of earlier calls into
   * account.
   */
  retrieve(requests: readonly LocationRequest[]): Promise<(string | null | undefined)[]>;
  reportDisplayed(names: readonly string[]): void;

  clearCachedPropositions(): void;
  updatePropositions(scopes: readonly string[]): void;
  /** Returns a function that unsubscribes the listener. */
  subscribeToPropositions(listener: (propositions: readonly Proposition[]) => void): () => void;
  reportOfferDisplayed(proposition: Proposition, item: Proposition['items'][number]): void;
};
