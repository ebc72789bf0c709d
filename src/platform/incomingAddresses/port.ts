/** The addresses that open the app. */
export type IncomingAddresses = {
  /** Resolves with the address that started the app, or null. */
  getLaunchAddress(): Promise<string | null>;
  /**
   * Calls the listener for each address that reaches the running app. Returns a function that
   * unsubscribes it.
   */
  subscribe(listener: (address: string) => void): () => void;
  /** Passes a link to the operating system, which returns it to the app as an incoming address. */
  send(address: string): Promise<void>;
};
