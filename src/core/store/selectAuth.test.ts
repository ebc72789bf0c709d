import { setupStore } from '.';
import { setAuth } from './authSlice';
import { selectAuth } from './selectAuth';
import { setUser } from './userSlice';

test('a party id is only missing if the customer is signed in', () => {
  const { dispatch, getState } = setupStore();
  const isMissing = () => selectAuth(getState()).isAuthenticatedUserMissingPartyId;

  expect(isMissing()).toBe(false);
  dispatch(setUser({ isAuthenticated: true }));
  expect(isMissing()).toBe(true);
  dispatch(setAuth({ tokens: { partyID: 'party-1' } }));
  expect(isMissing()).toBe(false);
});
