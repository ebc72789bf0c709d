export type NetworkState = {
  /** "wifi", "cellular", "none" and the like. */
  type: string;
  /** Null while the system does not know. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  /** Only of a cellular connection. */
  carrier?: string;
};

export type Network = {
  /** Reports the state now and after every change. Returns how to stop. */
  subscribe(listener: (state: NetworkState) => void): () => void;
};
