import { noop } from 'helpers/values';
import { encryptedStorage } from 'platform/encryptedStorage';
import { locks } from 'platform/locks';
import type { SignIn, TokenSet } from './port';

/**
 * The refresh tokens of one sign-in, the newest last, with the token set that the newest belongs
 * to.
 */
type Chain = { refreshTokens: string[]; tokens?: TokenSet };

const key = 'renewal';

/** Runs the work in one tab at a time. */
const inTurn = <Outcome>(work: () => Promise<Outcome>) => locks.run(key, work);

async function findChain(refreshToken: string): Promise<Chain> {
  const text = await encryptedStorage.getItem(key).catch(() => null);
  const chain: Chain = text ? JSON.parse(text) : { refreshTokens: [] };
  return chain.refreshTokens.includes(refreshToken) ? chain : { refreshTokens: [refreshToken] };
}

const isFresh = ({ accessTokenExpirationDate }: TokenSet) =>
  Date.parse(accessTokenExpirationDate ?? '') > Date.now();

/**
 * Browser tabs share one sign-in, but each refresh token works only once. The first tab to renew
 * stores the result, and the others use it.
 */
export const shareRenewals = ({ refresh, revoke, ...others }: SignIn): SignIn => ({
  ...others,

  refresh: (settings, refreshToken) =>
    inTurn(async () => {
      const { refreshTokens, tokens: last } = await findChain(refreshToken);
      const newest = last?.refreshToken ?? refreshToken;
      if (last && newest !== refreshToken && isFresh(last)) return last;

      const tokens = await refresh(settings, newest);
      const chain: Chain = {
        refreshTokens: [...refreshTokens, tokens.refreshToken ?? newest].slice(-50),
        tokens,
      };
      // If the new tokens cannot be stored, this tab can still use them.
      await encryptedStorage.setItem(key, JSON.stringify(chain)).catch(noop);
      return tokens;
    }),

  revoke: (settings, token) =>
    inTurn(async () => {
      const { tokens: last } = await findChain(token);
      if (last) await encryptedStorage.removeItem(key);
      await revoke(settings, last?.refreshToken ?? token);
    }),
});
