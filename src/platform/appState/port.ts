/** An app is "inactive" while the operating system covers it, for example with a phone call. */
export type AppStateName = 'active' | 'inactive' | 'background';

/** Reports whether the customer is using the app. */
export type AppState = {
  isActive(): boolean;
  /** Calls the listener after each change. Returns a function that unsubscribes it. */
  subscribe(listener: (isActive: boolean, state: AppStateName) => void): () => void;
};
