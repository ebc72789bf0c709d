import { createUuid } from 'helpers/createUuid';
import { noop } from 'helpers/values';
import { digest } from 'platform/digest';
import type { Keychain } from 'platform/keychain/port';

const service = 'sign-in-page';

const toBase64Url = (bytes: number[]) =>
  btoa(String.fromCharCode(...bytes))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=+$/, '');

export async function createChallenge(verifier: string) {
  const hash = await digest.sha256(verifier);
  return toBase64Url((hash.match(/../g) ?? []).map((byte) => Number.parseInt(byte, 16)));
}

/**
 * Keeps the code verifier of a sign-in until the customer has finished a page. If they press
 * "Continue" again, Android shows the page that is still open, so all pages until then share one
 * verifier. With a keychain, it also survives the end of the app.
 */
export function createVerifier(keychain?: Keychain) {
  let verifier: string | null | undefined;

  async function load() {
    verifier ??= await keychain?.read(service).catch(() => null);
    return verifier;
  }

  return {
    async get() {
      const current = (await load()) ?? createUuid() + createUuid();
      verifier = current;
      await keychain?.write(service, current).catch(noop);
      return current;
    },

    /**
     * Returns the verifier if the page with this challenge was ours, but only once. An old page can
     * therefore sign nobody in after a sign-out.
     */
    async take(challenge: string | null) {
      const current = await load();
      if (!current || challenge !== (await createChallenge(current))) return undefined;
      verifier = undefined;
      await keychain?.reset(service).catch(noop);
      return current;
    },
  };
}
