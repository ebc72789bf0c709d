/** The data that the service stores for a link. */
export type OpenedLink = {
  error?: string | null;
  params?: { '+clicked_branch_link'?: boolean; $deeplink_path?: string };
};

/** The service for campaign links, which open the app and are counted. */
export type LinkService = {
  /**
   * Call this when the app starts. The service keeps only the last link until then, so the link that
   * started the app could be lost.
   */
  start(): void;
  /** Looks up a link. The subscribers receive the result. */
  open(link: string): void;
  /**
   * Calls the listener for each opened link. The first listener also receives the latest link that
   * was opened before it subscribed. Returns a function that unsubscribes the listener.
   */
  subscribe(listener: (opened: OpenedLink) => void): () => void;
  setRequestMetadata(name: string, value: string): void;
  setIdentity(id: string): void;
  clearPartnerParameters(): void;
  /** Links also work while tracking is off. */
  setTracking(isOn: boolean): void;
};
