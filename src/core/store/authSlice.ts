import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TokenSet } from 'platform/signIn/port';

/** The customer's ids and tokens, which the app services return after a sign-in. */
export type ProfileTokens = {
  partyID?: string;
  profile?: { tracking_id?: string };
  oauth?: string;
  /** Allow web pages to change the account without another sign-in. */
  ssoToken?: string;
  secureSsoToken?: string;
  airshipUserId?: string;
};

export type AuthState = {
  tokens: ProfileTokens | null;
  oAuth2Tokens: TokenSet | null;
  gsmSessionId?: string;
  /** Unix seconds of the last response that contained the session id. */
  gsmSessionIdLastUpdated?: number;
  profileId: string | null;
  /** Refresh tokens that could not be revoked when their customer signed out. */
  revocationFailedOAuth2Tokens?: string[];
};

const initialState: AuthState = { tokens: null, oAuth2Tokens: null, profileId: null };

export const encryptedAuthSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setAuth: (state, { payload }: PayloadAction<Partial<AuthState>>) => ({ ...state, ...payload }),
    clearPartyId: ({ tokens }) => {
      delete tokens?.partyID;
    },
    clearAuth: ({ revocationFailedOAuth2Tokens }) => ({
      ...initialState,
      revocationFailedOAuth2Tokens,
    }),
    setGsmSessionId: (state, { payload }: PayloadAction<{ id: string; lastUpdated: number }>) => {
      state.gsmSessionId = payload.id;
      state.gsmSessionIdLastUpdated = payload.lastUpdated;
    },
    setProfileId: (state, { payload }: PayloadAction<string>) => {
      state.profileId = payload;
    },
    clearRevocationFailedOAuth2Token: (state, { payload: revoked }: PayloadAction<string>) => {
      state.revocationFailedOAuth2Tokens = state.revocationFailedOAuth2Tokens?.filter(
        (token) => token !== revoked,
      );
    },
    setRevocationFailedOAuth2Token: (state, { payload: token }: PayloadAction<string>) => {
      state.revocationFailedOAuth2Tokens = [...(state.revocationFailedOAuth2Tokens ?? []), token];
    },
  },
});

export const {
  setAuth,
  clearPartyId,
  clearAuth,
  setGsmSessionId,
  setProfileId,
  clearRevocationFailedOAuth2Token,
  setRevocationFailedOAuth2Token,
} = encryptedAuthSlice.actions;
