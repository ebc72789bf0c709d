import { OAuth2DataLayerLocations } from 'core/session/locations';
import type { OAuth2 } from 'core/session/useOAuth2';
import { login } from './login';
import { logout } from './logout';
import { refresh } from './refresh';
import { revoke } from './revoke';
import { shareWhileRunning } from './shareWhileRunning';
import { emitAuthEvent, type SessionTools } from './tools';

const MINUTE = 60_000;

/** An access token that expires sooner than this is refreshed. */
export const REFRESH_MINIMUM_TIME = 35 * MINUTE;
/** How often the app checks the token's expiry while it is in use. */
export const REFRESH_INTERVAL_TIME = MINUTE;

/** Creates the functions that sign the customer in and out and refresh their tokens. */
export function createSession(tools: SessionTools): OAuth2 {
  // The customer can sign in from the login screen, and from an alert in front of it.
  const signIn = shareWhileRunning((redirect?: string) => login(tools, redirect));
  const signOut = shareWhileRunning(() => logout(tools));
  // A refresh token can be used only once, so two refreshes at the same time would end the session.
  const renew = shareWhileRunning(() => refresh(tools, signIn, signOut));

  return {
    login: signIn,
    logout: signOut,
    revoke,
    refresh: renew,

    async refreshIfCloseToExpiry() {
      const expiry = tools.store.getState().auth.oAuth2Tokens?.accessTokenExpirationDate;
      if (!expiry) return undefined;
      const remaining = Date.parse(expiry) - Date.now();
      if (remaining >= REFRESH_MINIMUM_TIME) return undefined;

      emitAuthEvent(
        tools,
        OAuth2DataLayerLocations.RefreshIfCloseToExpiry,
        `Token had ${remaining} remaining, calling refresh`,
      );
      return renew();
    },
  };
}
