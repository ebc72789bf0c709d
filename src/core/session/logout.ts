import { OFFLINE_CACHE_KEY } from 'core/gateway/offlineCache';
import { clearAuth, setRevocationFailedOAuth2Token } from 'core/store/authSlice';
import { actions as portfolio } from 'core/store/portfolioSlice';
import { describeFailure } from 'helpers/describeFailure';
import { chat } from 'platform/chat';
import { cookies } from 'platform/cookies';
import { push } from 'platform/push';
import { storage } from 'platform/storage';
import { OAuth2DataLayerLocations } from './locations';
import { revokeListed } from './revoke';
import { raiseSignInNumber } from './signInNumber';
import { emitAuthError, emitAuthEvent, type SessionTools } from './tools';
import { DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW } from './userStorageKeys';

const location = OAuth2DataLayerLocations.Logout;

/** Everything that ends with the customer's session. */
const getFarewell = ({ store, save, getServices }: SessionTools): (() => unknown)[] => [
  () => getServices().analytics.trackLogout(),
  () => store.dispatch(clearAuth()),
  save,
  () => store.dispatch(portfolio.clearPortfolioData()),
  () => getServices().queryClient.clear(),
  () => storage.removeItem(OFFLINE_CACHE_KEY),
  cookies.clear,
  () => storage.removeItem(DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW),
  push.resetContact,
  chat.logOut,
];

export async function logout(tools: SessionTools): Promise<void> {
  raiseSignInNumber();
  const refreshToken = tools.store.getState().auth.oAuth2Tokens?.refreshToken;
  if (refreshToken) tools.store.dispatch(setRevocationFailedOAuth2Token(refreshToken));

  // The device forgets without waiting for the provider: the app may be closed at any moment.
  // Each step runs, whatever becomes of the others.
  const farewell = Promise.allSettled(getFarewell(tools).map(async (step) => step()));
  if (refreshToken) await revokeListed(tools, refreshToken);
  else emitAuthError(tools, location, { error: 'Refresh token undefined' });

  const outcomes = await farewell;
  const failed = outcomes.find((outcome) => outcome.status === 'rejected');
  if (failed) emitAuthError(tools, location, { error: describeFailure(failed.reason) });
  else emitAuthEvent(tools, location, 'Success');
}
