// Activating a hub.
/** Minutes. Polling stops after them. */
export const ACTIVATION_WAIT_TIMEOUT = 30;
/** Minutes. */
export const ACTIVATION_LONG_WAIT_THRESHOLD = 20;
/** Milliseconds. */
export const ACTIVATION_POLLING_INTERVAL = 60_000;
/** Days for which a newly activated hub is announced. */
export const POST_ACTIVATION_PERIOD = 7;
/** Days for which the features of a new hub are introduced. */
export const FEATURE_ONBOARDING_PERIOD = 14;

// Looking for a new Wi-Fi pod.
export const MAX_POD_REFETCH_ATTEMPTS = 11;
/** Milliseconds. */
export const POD_REFETCH_INTERVAL = 30_000;
/** After as many attempts, connecting by hand is offered. */
export const MIN_POD_REFETCH_ATTEMPTS = 5;
/** Milliseconds. */
export const POD_ONBOARDING_TIMEOUT = 300_000;

/** Days before its end from which a contract can be renewed. */
export const PACKAGE_PLAYBACK_THRESHOLD = 90;
