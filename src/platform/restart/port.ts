/**
 * Restarts the app's scripts. The next start ignores the link that was opened last, because the
 * screen that it leads to may be the reason for the restart.
 */
export type Restart = () => Promise<void>;
