export type NetworkState = {
  /** For example "wifi", "cellular" or "none". */
  type: string;
  /** Null while it is unknown, for example just after the start. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  /** Only for a cellular connection. */
  carrier?: string;
};

export type Network = {
  /**
   * Calls the listener with the current state, and again after each change. Returns a function that
   * unsubscribes it.
   */
  subscribe(listener: (state: NetworkState) => void): () => void;
};
