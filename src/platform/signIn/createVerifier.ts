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

async function hash(text: string) {
  const bytes = (await digest.sha256(text)).match(/../g) ?? [];
  return toBase64Url(bytes.map((byte) => Number.parseInt(byte, 16)));
}

export const createChallenge = (verifier: string) => hash(verifier);

/**
 * Derives the state from the challenge, so that it needs no storage. It must not reveal the challenge:
 * another app that receives a redirect could otherwise get a code for an account of its own.
 */
export const createState = (challenge: string) => hash(challenge);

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
     * Returns the verifier if the page with this state was ours, but only once. An old page can
     * therefore sign nobody in after a sign-out.
     */
    async take(state: string | null) {
      const current = await load();
      if (!current || state !== (await createState(await createChallenge(current))))
        return undefined;
      verifier = undefined;
      await keychain?.reset(service).catch(noop);
      return current;
    },
  };
}
