import { endSignIn } from 'core/session/currentSignIn';
import { OAuth2DataLayerLocations } from 'core/session/locations';
import { setRevocationFailedOAuth2Token } from 'core/store/authSlice';
import { describeFailure } from 'helpers/describeFailure';
import { getCleanUpSteps, runAll } from './cleanUp';
import { revokeListed } from './revoke';
import { emitAuthError, emitAuthEvent, type SessionTools } from './tools';

const location = OAuth2DataLayerLocations.Logout;

/** Returns the steps that end a session. */
const getSignOutSteps = (tools: SessionTools) => [
  () => tools.getServices().analytics.trackLogout(),
  ...getCleanUpSteps(tools),
  // Not in `getCleanUpSteps`, which also runs before a sign-in. At that time, the link of a push
  // message may be waiting for the customer to sign in.
  () => tools.getServices().cleanUpPush(),
];

export async function logout(tools: SessionTools): Promise<void> {
  endSignIn();
  const refreshToken = tools.store.getState().auth.oAuth2Tokens?.refreshToken;
  if (refreshToken) tools.store.dispatch(setRevocationFailedOAuth2Token(refreshToken));

  // Delete the customer's data without waiting for the provider, because the app may be closed at
  // any moment.
  const cleanUp = runAll(getSignOutSteps(tools));
  if (refreshToken) await revokeListed(tools, refreshToken);
  else emitAuthError(tools, location, { error: 'Refresh token undefined' });

  const outcomes = await cleanUp;
  const failed = outcomes.find((outcome) => outcome.status === 'rejected');
  if (failed) emitAuthError(tools, location, { error: describeFailure(failed.reason) });
  else emitAuthEvent(tools, location, 'Success');
}
