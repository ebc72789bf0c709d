/** An app is "inactive" while something of the system lies over it, such as a call. */
export type AppStateName = 'active' | 'inactive' | 'background';

/** Whether the customer is using the app just now. */
export type AppState = {
  isActive(): boolean;
  /** Tells each change. Returns how to stop. */
  subscribe(listener: (isActive: boolean, state: AppStateName) => void): () => void;
};
