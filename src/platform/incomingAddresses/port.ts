/** The addresses with which the app is opened. */
export type IncomingAddresses = {
  /** The address that started the app, if one did. */
  getLaunchAddress(): Promise<string | null>;
  /** Tells each address that reaches the running app. Returns how to stop. */
  subscribe(listener: (address: string) => void): () => void;
  /** Hands a link to the app over to the system, from where it comes back as an incoming one. */
  send(address: string): Promise<void>;
};
