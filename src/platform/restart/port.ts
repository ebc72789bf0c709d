/** Begins the app again, from its first line. */
export type Restart = () => Promise<void>;
