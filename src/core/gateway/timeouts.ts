import { KovaRemoteConfig } from 'config/remote';
import { MINIMUM_ALLOWED_TIMEOUT } from 'helpers/timeLimits';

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
