import { setRevocationFailedOAuth2Token } from 'core/store/authSlice';
import { describeFailure } from 'helpers/describeFailure';
import { within } from 'helpers/within';
import { signIn } from 'platform/signIn';
import { authorisation } from './authorisation';
import { OAuth2DataLayerLocations } from './locations';
import { emitAuthError, emitAuthEvent, type SessionTools } from './tools';

const location = OAuth2DataLayerLocations.Logout;
const LONGEST_WAIT_FOR_PROVIDER = 5000;

export const revoke = (token: string) => signIn.revoke(authorisation, token);

/** A provider out of reach keeps nobody signed in: the token is revoked at a later start. */
export async function revokeNowOrLater(tools: SessionTools, refreshToken: string) {
  try {
    await within(LONGEST_WAIT_FOR_PROVIDER, revoke(refreshToken));
    emitAuthEvent(tools, location, 'Token revoked');
  } catch (failure) {
    tools.store.dispatch(setRevocationFailedOAuth2Token(refreshToken));
    emitAuthError(tools, location, {
      error: describeFailure(failure),
      message: 'Storing token to revoke later.',
    });
  }
}
