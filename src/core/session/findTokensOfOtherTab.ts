import type { AuthState, OAuth2Tokens } from 'core/store/authSlice';
import { encryptedStorage } from 'platform/encryptedStorage';
import { getStoredState } from 'redux-persist';

const getExpiry = (tokens?: OAuth2Tokens | null) =>
  Date.parse(tokens?.accessTokenExpirationDate ?? '') || 0;

/** Another browser tab may have renewed the tokens since this one read them. */
export async function findTokensOfOtherTab(held: OAuth2Tokens) {
  const config = { key: 'auth', keyPrefix: '', storage: encryptedStorage };
  const stored: Partial<AuthState> | undefined = await getStoredState(config).catch(
    () => undefined,
  );
  const tokens = stored?.oAuth2Tokens;
  return getExpiry(tokens) > getExpiry(held) ? tokens : undefined;
}
