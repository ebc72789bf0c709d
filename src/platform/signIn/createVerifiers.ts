import { noop } from 'helpers/values';
import type { Keychain } from 'platform/keychain/port';

const service = 'sign-in-pages';

/**
 * Stores the code verifier of each sign-in page that the customer has not finished, by the page's
 * state. With a keychain, the verifiers also survive the end of the app.
 */
export function createVerifiers(keychain?: Keychain) {
  let loading: Promise<Map<string, string>> | undefined;

  async function load() {
    try {
      return new Map<string, string>(JSON.parse((await keychain?.read(service)) ?? '[]'));
    } catch {
      return new Map<string, string>();
    }
  }
  const getAll = () => (loading ??= load());

  return {
    async add(state: string, verifier: string) {
      const verifiers = await getAll();
      verifiers.set(state, verifier);
      keychain?.write(service, JSON.stringify([...verifiers])).catch(noop);
    },

    /** Returns the verifier of a finished page, but only once. */
    async take(state: string) {
      const verifiers = await getAll();
      const verifier = verifiers.get(state);
      verifiers.delete(state);
      return verifier;
    },

    /** Call this after a sign-in, so that no older page can sign anybody in after a sign-out. */
    async clear() {
      (await getAll()).clear();
      await keychain?.reset(service).catch(noop);
    },
  };
}
