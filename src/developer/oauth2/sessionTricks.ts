import type { QueryClient } from '@tanstack/react-query';
import type { OAuth2 } from 'core/session/useOAuth2';
import { REFRESH_INTERVAL_TIME, REFRESH_MINIMUM_TIME } from 'core/signIn/createSession';
import type { AppDispatch } from 'core/store';
import { setAuth, setRevocationFailedOAuth2Token } from 'core/store/authSlice';
import { noop } from 'helpers/values';
import type { TokenSet } from 'platform/signIn/port';
import { expiredAccessToken, expiredRefreshToken } from './expiredTokens';

type Tools = Pick<OAuth2, 'refresh'> & { dispatch: AppDispatch; queryClient: QueryClient };

type Trick = { text: string; testID: string; help?: string; play(tools: Tools): void };

export const inMinutes = (milliseconds: number) => `${Math.floor(milliseconds / 60_000)}m`;

const changeTokens = ({ dispatch }: Tools, change: Partial<TokenSet>) =>
  dispatch((_, getState) => {
    const oAuth2Tokens = { ...getState().auth.oAuth2Tokens, ...change } as TokenSet;
    dispatch(setAuth({ oAuth2Tokens }));
  });

/** Each item puts the session into a state that the app must be able to handle. */
export const sessionTricks: readonly Trick[] = [
  {
    text: 'Set time to minimum',
    testID: 'expire-oauth2-time',
    help: `Sets the time remaining to ${inMinutes(REFRESH_MINIMUM_TIME)}. The refresh timer should detect this and refresh within ${inMinutes(REFRESH_INTERVAL_TIME)} of pressing.`,
    play: (tools) =>
      changeTokens(tools, {
        accessTokenExpirationDate: new Date(Date.now() + REFRESH_MINIMUM_TIME).toISOString(),
      }),
  },
  {
    text: 'Expire access token',
    testID: 'expire-oauth2-token',
    help: `Sets the current access token to one that has already expired (ending in ${expiredAccessToken.slice(-5)}). Should trigger 401 interceptor on subsequent requests.`,
    play: (tools) => changeTokens(tools, { accessToken: expiredAccessToken }),
  },
  {
    text: 'Expire refresh token',
    testID: 'expire-oauth2-refresh-token',
    help: `Sets the current refresh token to one that has already expired (ending in ${expiredRefreshToken.slice(-5)}). Should prevent subsequet refresh calls from succeeding.`,
    play: (tools) => changeTokens(tools, { refreshToken: expiredRefreshToken }),
  },
  {
    text: 'Invalidate queries',
    testID: 'invalidate-queries',
    help: 'Ensures any subsequent request fetches data again and does not use the cache.',
    play: ({ queryClient }) => queryClient.invalidateQueries(),
  },
  {
    text: 'Add pending tokens',
    testID: 'populate-revocation-tokens',
    help: 'Stores some fake tokens to test revoking tokens which have previously failed to revoke.',
    play({ dispatch }) {
      for (const token of ['token1', 'token2', 'token3']) {
        dispatch(setRevocationFailedOAuth2Token(token));
      }
    },
  },
  // Ignore errors here, because the session reports them itself.
  { text: 'Refresh', testID: 'refresh-oauth2', play: ({ refresh }) => refresh().catch(noop) },
  {
    text: 'Clear refresh token',
    testID: 'clear-refresh-token',
    play: (tools) => changeTokens(tools, { refreshToken: undefined }),
  },
  {
    text: 'Clear legacy token',
    testID: 'clear-legacy-token',
    play: ({ dispatch }) =>
      dispatch((_, getState) => {
        const { oauth: _legacy, ...tokens } = getState().auth.tokens ?? {};
        dispatch(setAuth({ tokens }));
      }),
  },
];
