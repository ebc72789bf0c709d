import { setupStore } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { setUser } from 'core/store/userSlice';
import { selectAuth } from './selectAuth';

test('a party id is only missing if the customer is signed in', () => {
  const { dispatch, getState } = setupStore();
  const isMissing = () => selectAuth(getState()).isAuthenticatedUserMissingPartyId;

  expect(isMissing()).toBe(false);
  dispatch(setUser({ isAuthenticated: true }));
  expect(isMissing()).toBe(true);
  dispatch(setAuth({ tokens: { partyID: 'party-1' } }));
  expect(isMissing()).toBe(false);
});
