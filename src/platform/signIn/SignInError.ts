/** The kinds of failure, each with the code and the message that identify it in the app. */
const failures = {
  cancelled: ['authentication_error', 'User cancelled flow'],
  left: ['authentication_error', 'Data intent is null'],
  refused: ['authentication_error', 'The provider refused the sign-in'],
  noBrowser: ['browser_not_found', 'Error not specified.'],
  offline: ['service_configuration_fetch_error', 'Network error'],
  blocked: ['service_configuration_fetch_error', ''],
  outOfOrder: ['service_configuration_fetch_error', 'The provider is out of order'],
  wrongClock: ['token_exchange_failed', 'Invalid ID Token'],
  exchangeFailed: ['token_exchange_failed', 'The provider gave no tokens'],
  refreshTokenRefused: ['token_refresh_failed', 'JSON deserialization error'],
  revocationFailed: ['revocation_failed', 'The provider did not revoke the token'],
} as const;

export class SignInError extends Error {
  override name = 'SignInError';
  readonly code: string;

  constructor(reason: keyof typeof failures) {
    const [code, message] = failures[reason];
    super(message);
    this.code = code;
  }
}
