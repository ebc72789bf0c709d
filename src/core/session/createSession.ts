import { OAuth2DataLayerLocations } from './locations';
import { login } from './login';
import { logout } from './logout';
import { refresh } from './refresh';
import { revoke } from './revoke';
import { shareWhileRunning } from './shareWhileRunning';
import { emitAuthEvent, type SessionTools } from './tools';
import type { OAuth2 } from './useOAuth2';

const MINUTE = 60_000;

/** An access token with less time left is renewed. */
export const REFRESH_MINIMUM_TIME = 35 * MINUTE;
/** How often an app in use looks at the time left. */
export const REFRESH_INTERVAL_TIME = MINUTE;

/** Signs the customer in and out, and keeps their tokens fresh. */
export function createSession(tools: SessionTools): OAuth2 {
  const signOut = shareWhileRunning(() => logout(tools));
  // A refresh token works once: two refreshes at a time would end the session.
  const renew = shareWhileRunning(() => refresh(tools, signOut));

  return {
    login: () => login(tools),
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
