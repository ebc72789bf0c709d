import { errors } from 'config/copy/errors';
import { showAlert } from 'platform/alert';

export type LoginErrorType =
  | 'NETWORK_ERROR'
  | 'TIMEZONE_ERROR'
  | 'VPN_ERROR'
  | 'BROWSER_ERROR'
  | 'CANCELLATION_ERROR'
  | 'LEFT_ERROR';

type Coded = { code?: unknown; message?: unknown };

/**
 * The codes and texts of the sign-in client and of the HTTP client. A failure without a text
 * belongs to the row that has none.
 */
const loginErrors: readonly [code: string, text: string | undefined, type: LoginErrorType][] = [
  ['authentication_error', 'User cancelled flow', 'CANCELLATION_ERROR'],
  ['authentication_error', 'Data intent is null', 'LEFT_ERROR'],
  ['authentication_error', undefined, 'LEFT_ERROR'],
  ['browser_not_found', 'Error not specified.', 'BROWSER_ERROR'],
  ['browser_not_found', undefined, 'BROWSER_ERROR'],
  ['service_configuration_fetch_error', 'Network error', 'NETWORK_ERROR'],
  ['service_configuration_fetch_error', undefined, 'VPN_ERROR'],
  ['token_exchange_failed', 'Invalid ID Token', 'TIMEZONE_ERROR'],
  ['ERR_NETWORK', 'Network Error', 'NETWORK_ERROR'],
  ['ECONNABORTED', 'timeout', 'NETWORK_ERROR'],
];

export function getLoginErrorType(failure: unknown): LoginErrorType | undefined {
  const { code, message }: Coded = Object(failure);
  const row = loginErrors.find(
    ([rowCode, text]) =>
      rowCode === code && (message ? text && String(message).includes(text) : !text),
  );
  return row?.[2];
}

const { login } = errors;

const messages: Record<LoginErrorType, string | undefined> = {
  NETWORK_ERROR: login.network,
  TIMEZONE_ERROR: login.timezone,
  VPN_ERROR: login.vpn,
  BROWSER_ERROR: login.browser,
  CANCELLATION_ERROR: undefined,
  LEFT_ERROR: undefined,
};

/** Tells the customer the likely cause, unless they left the sign-in page themselves. */
export function alertRelevantOAuth2LoginError(failure: unknown) {
  const type = getLoginErrorType(failure);
  const message = type ? messages[type] : login.generic;
  if (message) showAlert(login.title, message);
}

/** The provider will never take this refresh token again. */
export function shouldRefreshErrorForceLogout(failure: unknown): boolean {
  const { code, message }: Coded = Object(failure);
  return code === 'token_refresh_failed' && message === 'JSON deserialization error';
}
