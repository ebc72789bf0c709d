/** What the service found behind one of its links. */
export type OpenedLink = {
  error?: string | null;
  params?: { '+clicked_branch_link'?: boolean; $deeplink_path?: string };
};

/** The service whose links lead from campaigns into the app, and which counts them. */
export type LinkService = {
  /** Looks one of its links up, in a new activity. The outcome goes to the subscriber. */
  open(link: string): void;
  /** A link that was opened before anyone listened is told at once. Returns how to stop. */
  subscribe(listener: (opened: OpenedLink) => void): () => void;
  setRequestMetadata(name: string, value: string): void;
  setIdentity(id: string): void;
  clearPartnerParameters(): void;
  /** Links open either way. */
  setTracking(isOn: boolean): void;
};
