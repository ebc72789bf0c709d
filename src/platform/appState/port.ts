/** Whether the customer is using the app just now. */
export type AppState = {
  isActive(): boolean;
  /** Tells each change. Returns how to stop. */
  subscribe(listener: (isActive: boolean) => void): () => void;
};
