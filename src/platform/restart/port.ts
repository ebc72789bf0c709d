/** Restarts the app's scripts. */
export type Restart = () => Promise<void>;
