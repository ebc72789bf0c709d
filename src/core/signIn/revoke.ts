import { OAuth2DataLayerLocations } from 'core/session/locations';
import {
  clearRevocationFailedOAuth2Token,
  setRevocationFailedOAuth2Token,
} from 'core/store/authSlice';
import { describeFailure } from 'helpers/describeFailure';
import { within } from 'helpers/within';
import { signIn } from 'platform/signIn';
import { authorisation } from './authorisation';
import { emitAuthError, emitAuthEvent, type SessionTools } from './tools';

const location = OAuth2DataLayerLocations.Logout;
const PROVIDER_TIMEOUT = 5000;

export const revoke = (token: string) => signIn.revoke(authorisation, token);

/** Revokes a token that is in the list of unrevoked tokens, then removes it from that list. */
export async function revokeListed(tools: SessionTools, refreshToken: string) {
  try {
    await within(PROVIDER_TIMEOUT, revoke(refreshToken));
    tools.store.dispatch(clearRevocationFailedOAuth2Token(refreshToken));
    tools.save();
    emitAuthEvent(tools, location, 'Token revoked');
  } catch (failure) {
    emitAuthError(tools, location, {
      error: describeFailure(failure),
      message: 'Storing token to revoke later.',
    });
  }
}

/**
 * Revokes a token. If that fails or the app is closed first, the next start of the app tries again.
 */
export function revokeNowOrLater(tools: SessionTools, refreshToken: string) {
  tools.store.dispatch(setRevocationFailedOAuth2Token(refreshToken));
  tools.save();
  return revokeListed(tools, refreshToken);
}
