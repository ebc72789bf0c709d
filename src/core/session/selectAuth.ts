import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { isDefined } from 'helpers/values';

export const selectAuth = createSelector(
  [({ auth }: RootState) => auth, selectUser],
  (auth, { isAuthenticated }) => ({
    ...auth,
    isAuthenticatedUserMissingPartyId: isAuthenticated && !isDefined(auth.tokens?.partyID),
  }),
);
