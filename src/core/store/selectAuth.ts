import { createSelector } from '@reduxjs/toolkit';
import { isDefined } from 'helpers/values';
import type { RootState } from '.';
import { selectUser } from './userSlice';

export const selectAuth = createSelector(
  [({ auth }: RootState) => auth, selectUser],
  (auth, { isAuthenticated }) => ({
    ...auth,
    isAuthenticatedUserMissingPartyId: isAuthenticated && !isDefined(auth.tokens?.partyID),
  }),
);
