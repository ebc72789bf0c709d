import { KovaRemoteConfig } from 'config/remote';
import { MINIMUM_ALLOWED_CORV_TIMEOUT, MINIMUM_ALLOWED_TIMEOUT } from 'helpers/timeLimits';

export const NO_TIMEOUT = 0;

/** Disables the timeout if the setting is below the minimum. */
export const determineTimeout = (value: number, minimum: number) =>
  value >= minimum ? value : NO_TIMEOUT;

/**
 * For queries, and for changes that block the screen until they end. These always need a timeout,
 * because a server that never responds would otherwise leave a spinner on the screen forever.
 */
export const getBlockingTimeout = () =>
  Math.max(KovaRemoteConfig.REQUEST_TIMEOUT, MINIMUM_ALLOWED_TIMEOUT);

let corvTimeout: number | undefined;

/**
 * Returns the timeout for the home Wi-Fi platform. Reads the setting only once, on purpose: a later
 * value applies from the next start of the app. Reads it on the first call and not on import, because
 * a phone returns only the default until then.
 */
export function getCorvTimeout() {
  corvTimeout ??= determineTimeout(
    KovaRemoteConfig.CORV_REQUEST_TIMEOUT,
    MINIMUM_ALLOWED_CORV_TIMEOUT,
  );
  return corvTimeout;
}
