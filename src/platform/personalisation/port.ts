/** Screens wait for their locations, so a silent service must not be waited for long. */
export const TIMEOUT = 5000;

export type LocationRequest = {
  name: string;
  /** The answer when the service has nothing for this customer. */
  defaultContent: string;
  /** Attributes that the service is to remember of the customer. */
  profileParameters?: Record<string, string>;
};

/** What the service proposes for one location. */
export type Proposition = { scope: string; items: readonly { content: string }[] };

/** The service that chooses, customer by customer, what the named places of the app show. */
export type Personalisation = {
  setCustomerId(id: string): void;
  /**
   * The content of each location, in the order of asking; fails when one of them does. Calls are
   * served in turn, so each one knows the attributes of those before it.
   */
  retrieve(requests: readonly LocationRequest[]): Promise<(string | null | undefined)[]>;
  reportDisplayed(names: readonly string[]): void;

  clearCachedPropositions(): void;
  updatePropositions(scopes: readonly string[]): void;
  /** Returns how to stop. */
  subscribeToPropositions(listener: (propositions: readonly Proposition[]) => void): () => void;
  reportOfferDisplayed(proposition: Proposition, item: Proposition['items'][number]): void;
};
