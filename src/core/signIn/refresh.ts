import { KovaRemoteConfig } from 'config/remote';
import { getSignInSignal } from 'core/session/currentSignIn';
import { endSession, offerSignIn, resumeSession } from 'core/session/endedSession';
import { OAuth2DataLayerLocations } from 'core/session/locations';
import { setAuth } from 'core/store/authSlice';
import { describeFailure } from 'helpers/describeFailure';
import { signIn } from 'platform/signIn';
import type { TokenSet } from 'platform/signIn/port';
import { authorisation } from './authorisation';
import { shouldRefreshErrorForceLogout } from './loginErrors';
import { revokeNowOrLater } from './revoke';
import { emitAuthError, emitAuthEvent, type SessionTools } from './tools';
import { updateCookies } from './updateCookies';

const location = OAuth2DataLayerLocations.Refresh;

/** Returns the new tokens, or undefined if the customer has signed out in the meantime. */
export async function refresh(
  tools: SessionTools,
  login: () => Promise<void>,
  logout: () => Promise<void>,
): Promise<TokenSet | undefined> {
  const thisSignIn = getSignInSignal();
  const { refreshToken, idToken } = tools.store.getState().auth.oAuth2Tokens ?? {};

  async function forceLogout(message: string) {
    emitAuthError(tools, location, { message });
    await logout();
    return undefined;
  }

  function signInAgain() {
    if (!thisSignIn.aborted) return logout();
    // The customer has been signed out in the meantime, and the login screen is already open.
    return tools.store.getState().user.isAuthenticated ? undefined : login();
  }

  if (!refreshToken) return forceLogout('Forced user logout due to missing refresh token.');

  try {
    const answer = await signIn.refresh(authorisation, refreshToken);
    // A provider may leave out the ID token, which web pages and the chat still need.
    const tokens = { ...answer, idToken: answer.idToken ?? idToken };
    if (thisSignIn.aborted) {
      if (tokens.refreshToken) await revokeNowOrLater(tools, tokens.refreshToken);
      return undefined;
    }
    resumeSession();
    tools.store.dispatch(setAuth({ oAuth2Tokens: tokens }));
    tools.save();
    await updateCookies(tokens).catch((failure) =>
      emitAuthError(tools, location, { error: describeFailure(failure) }),
    );
    emitAuthEvent(tools, location, 'Success');
    return tokens;
  } catch (failure) {
    if (thisSignIn.aborted) return undefined;

    const error = describeFailure(failure);
    emitAuthError(tools, location, { error, message: error.message });
    if (!shouldRefreshErrorForceLogout(failure)) throw failure;
    endSession({ isCurrent: () => !thisSignIn.aborted, signInAgain });
    if (KovaRemoteConfig.FEATURE_FLAG_AUTO_LOGOUT_ON_REFRESH_TOKEN_ROTATION_FAILURE) {
      offerSignIn();
      return forceLogout('Forced user logout due to failed refresh token rotation');
    }
    throw failure;
  }
}
