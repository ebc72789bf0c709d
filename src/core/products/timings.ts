// Activating a hub.
/** Minutes until the app stops polling. */
export const ACTIVATION_WAIT_TIMEOUT = 30;
/** Minutes until the app tells the customer that activation takes longer than usual. */
export const ACTIVATION_LONG_WAIT_THRESHOLD = 20;
/** Milliseconds. */
export const ACTIVATION_POLLING_INTERVAL = 60_000;
/** Days for which the app shows that a hub was recently activated. */
export const POST_ACTIVATION_PERIOD = 7;
/** Days for which the app introduces the features of a new hub. */
export const FEATURE_ONBOARDING_PERIOD = 14;

// Searching for a new Wi-Fi pod.
export const MAX_POD_REFETCH_ATTEMPTS = 11;
/** Milliseconds. */
export const POD_REFETCH_INTERVAL = 30_000;
/** After this many attempts, the app offers to connect the pod manually. */
export const MIN_POD_REFETCH_ATTEMPTS = 5;
/** Milliseconds. */
export const POD_ONBOARDING_TIMEOUT = 300_000;

/** A contract can be renewed this many days before it ends. */
export const PACKAGE_PLAYBACK_THRESHOLD = 90;
