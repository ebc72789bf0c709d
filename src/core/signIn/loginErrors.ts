import { errors } from 'config/copy/errors';
import { showAlert } from 'platform/alert';

type Coded = { code?: unknown; message?: unknown };

const { title, network, vpn, browser, timezone, generic } = errors.login;

/**
 * Maps the error codes and messages of the sign-in client and the HTTP client to the message that
 * the customer sees. The customer sees no message if they closed the sign-in page themselves. An
 * error without a message matches the row without one.
 */
const loginErrors: readonly [code: string, text: string | undefined, message?: string][] = [
  ['authentication_error', 'User cancelled flow'],
  ['authentication_error', 'Data intent is null'],
  ['authentication_error', undefined],
  ['browser_not_found', 'Error not specified.', browser],
  ['browser_not_found', undefined, browser],
  ['service_configuration_fetch_error', 'Network error', network],
  ['service_configuration_fetch_error', undefined, vpn],
  ['token_exchange_failed', 'Invalid ID Token', timezone],
  ['ERR_NETWORK', 'Network Error', network],
  ['ECONNABORTED', 'timeout', network],
];

/** Shows an alert with the likely cause. */
export function alertRelevantOAuth2LoginError(failure: unknown) {
  const { code, message }: Coded = Object(failure);
  const row = loginErrors.find(
    ([rowCode, text]) =>
      rowCode === code && (message ? text && String(message).includes(text) : !text),
  );
  const cause = row ? row[2] : generic;
  if (cause) showAlert(title, cause);
}

/** True if the provider will never accept this refresh token again. */
export function shouldRefreshErrorForceLogout(failure: unknown): boolean {
  const { code, message }: Coded = Object(failure);
  return code === 'token_refresh_failed' && message === 'JSON deserialization error';
}
