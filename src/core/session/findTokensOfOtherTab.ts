import type { AuthState } from 'core/store/authSlice';
import { encryptedStorage } from 'platform/encryptedStorage';
import type { TokenSet } from 'platform/signIn/port';
import { getStoredState } from 'redux-persist';

const getExpiry = (tokens?: TokenSet | null) =>
  Date.parse(tokens?.accessTokenExpirationDate ?? '') || 0;

/** Another browser tab may have renewed the tokens since this one read them. */
export async function findTokensOfOtherTab(held: TokenSet) {
  const config = { key: 'auth', keyPrefix: '', storage: encryptedStorage };
  const stored: Partial<AuthState> | undefined = await getStoredState(config).catch(
    () => undefined,
  );
  const tokens = stored?.oAuth2Tokens;
  return getExpiry(tokens) > getExpiry(held) ? tokens : undefined;
}
