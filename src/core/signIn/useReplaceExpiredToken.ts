import { offerSignIn } from 'core/session/endedSession';
import { useOAuth2 } from 'core/session/useOAuth2';
import type { RootState } from 'core/store';
import { within } from 'helpers/within';
import { useStore } from 'react-redux';

/** Milliseconds to wait for a new token. */
const LONGEST_WAIT = 5000;

/** False if the provider returned no expiry date. */
export const hasExpiredToken = ({ auth }: RootState) =>
  Date.parse(auth.oAuth2Tokens?.accessTokenExpirationDate ?? '') <= Date.now();

/**
 * Returns a function that replaces an expired access token. Call it before you pass the token to a
 * service that would otherwise respond as if nobody were signed in. Never rejects.
 */
export function useReplaceExpiredToken() {
  const { getState } = useStore<RootState>();
  const { refresh } = useOAuth2();
  return async () => {
    if (hasExpiredToken(getState())) await within(LONGEST_WAIT, refresh()).catch(offerSignIn);
  };
}
