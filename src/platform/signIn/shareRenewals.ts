import { encryptedStorage } from 'platform/encryptedStorage';
import type { SignIn, TokenSet } from './port';

type Renewal = { spentTokens: string[]; tokens: TokenSet };

const key = 'renewal';

async function readLast(): Promise<Renewal | undefined> {
  const text = await encryptedStorage.getItem(key);
  return text ? JSON.parse(text) : undefined;
}

const isFresh = ({ accessTokenExpirationDate }: TokenSet) =>
  Date.parse(accessTokenExpirationDate ?? '') > Date.now();

/**
 * Browser tabs share one sign-in, but its refresh token works only once. The tab that comes second
 * gets what the first one was given.
 */
export const shareRenewals = ({ authorise, refresh, revoke }: SignIn): SignIn => ({
  authorise,

  refresh: (settings, refreshToken) =>
    navigator.locks.request(key, async () => {
      const last = await readLast();
      const known = last?.spentTokens.includes(refreshToken) ? last.tokens : undefined;
      if (known && isFresh(known)) return known;

      const newest = known?.refreshToken ?? refreshToken;
      const tokens = await refresh(settings, newest);
      const spentTokens = [...(last?.spentTokens ?? []), newest].slice(-50);
      await encryptedStorage.setItem(key, JSON.stringify({ spentTokens, tokens }));
      return tokens;
    }),

  async revoke(settings, token) {
    await encryptedStorage.removeItem(key);
    await revoke(settings, token);
  },
});
