import {
  clearRevocationFailedOAuth2Token,
  setRevocationFailedOAuth2Token,
} from 'core/store/authSlice';
import { describeFailure } from 'helpers/describeFailure';
import { within } from 'helpers/within';
import { signIn } from 'platform/signIn';
import { authorisation } from './authorisation';
import { OAuth2DataLayerLocations } from './locations';
import { emitAuthError, emitAuthEvent, type SessionTools } from './tools';

const location = OAuth2DataLayerLocations.Logout;
const PROVIDER_TIMEOUT = 5000;

export const revoke = (token: string) => signIn.revoke(authorisation, token);

/** Revokes a token that stands on the list of those to revoke, and strikes it off. */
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

/** With the provider out of reach, or the app closed meanwhile, it is revoked at a later start. */
export function revokeNowOrLater(tools: SessionTools, refreshToken: string) {
  tools.store.dispatch(setRevocationFailedOAuth2Token(refreshToken));
  tools.save();
  return revokeListed(tools, refreshToken);
}
