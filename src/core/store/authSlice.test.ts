import { clearPartyId, clearRevocationFailedOAuth2Token, encryptedAuthSlice } from './authSlice';

const initial = encryptedAuthSlice.getInitialState();

test.each([
  ['a token that was stored twice', ['A', 'B', 'A'], ['B']],
  ['a token when none is stored', undefined, undefined],
])('removes %s from the unrevoked tokens', (_, revocationFailedOAuth2Tokens, left) => {
  const state = encryptedAuthSlice.reducer(
    { ...initial, revocationFailedOAuth2Tokens },
    clearRevocationFailedOAuth2Token('A'),
  );
  expect(state.revocationFailedOAuth2Tokens).toEqual(left);
});

test('removes only the party id', () => {
  const tokens = { partyID: '1', oauth: 'A' };
  expect(encryptedAuthSlice.reducer({ ...initial, tokens }, clearPartyId()).tokens).toEqual({
    oauth: 'A',
  });
  expect(encryptedAuthSlice.reducer(initial, clearPartyId())).toBe(initial);
});
