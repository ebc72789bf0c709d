/**
 * The time limits that depend on each other, in milliseconds. The test beside this file checks the
 * relations, and docs/requests.md shows where each limit applies.
 */

// ---- The app's start. The customer looks at the splash for up to the sum of these three.
/** For the remote settings. */
export const SETTINGS_TIMEOUT = 10_000;
/** For the renewal of the tokens. After that, it continues in the background. */
export const SPLASH_TIMEOUT = 5_000;
/** For the customer's profile. After that, an error page offers a retry. */
export const LOGO_TIMEOUT = 15_000;

/**
 * After this long, a hub appears without the sections that are still loading. They are added when
 * they arrive.
 */
export const LOADING_TIMEOUT = 5_000;

// ---- Requests to the gateway.
/** The remote setting for the timeout counts only if it is at least this long. */
export const MINIMUM_ALLOWED_TIMEOUT = 60_000;
export const MINIMUM_ALLOWED_CORV_TIMEOUT = 10_000;
/** A query that takes longer is unlikely to get a response. "Try again" aborts it. */
export const HUNG_AFTER = 10_000;

// ---- Retries of failed queries. Each pause is twice as long as the one before.
export const FIRST_RETRY_DELAY = 10_000;
export const LONGEST_RETRY_DELAY = 5 * 60_000;

// ---- Changes whose response was lost.
/** How long the operator may still make a change after the connection was lost. */
export const LONGEST_AFTERMATH = 15_000;
/** For each attempt to find out whether the change was made. */
export const LONGEST_CHECK = 5_000;
/** How long a hub may take to restart after a change. */
export const LONGEST_RESTART = 120_000;
/**
 * When an open page of the home Wi-Fi first looks for a change whose result is unknown. The alert
 * asks the customer to check it "in a minute".
 */
export const NEXT_LOOK = 30_000;
/** How long the home Wi-Fi platform may send old data after a change. */
export const LONGEST_DELAY = 10_000;
