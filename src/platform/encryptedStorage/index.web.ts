import { createStore, del, get, set, update } from 'idb-keyval';
import { createMemoryStorage } from 'platform/storage/memory';
import type { KeyValueStorage } from 'platform/storage/port';

type Secret = { iv: Uint8Array<ArrayBuffer>; encrypted: ArrayBuffer };

const algorithm = 'AES-GCM';
const secrets = createStore('secrets', 'secrets');

/** Scripts can use this key, but cannot read or export it. */
async function getKey(): Promise<CryptoKey> {
  const held = await get<CryptoKey>(algorithm, secrets);
  if (held) return held;
  const fresh = await crypto.subtle.generateKey({ name: algorithm, length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have stored a key in the meantime. Keep the first one.
  await update<CryptoKey>(algorithm, (first = fresh) => first, secrets);
  return getKey();
}

const encryptingStorage: KeyValueStorage = {
  async getItem(name) {
    const secret = await get<Secret>(name, secrets);
    if (!secret) return null;
    const { iv, encrypted } = secret;
    const text = await crypto.subtle.decrypt({ name: algorithm, iv }, await getKey(), encrypted);
    return new TextDecoder().decode(text);
  },
  async setItem(name, text) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const bytes = new TextEncoder().encode(text);
    const encrypted = await crypto.subtle.encrypt({ name: algorithm, iv }, await getKey(), bytes);
    await set(name, { iv, encrypted } satisfies Secret, secrets);
  },
  removeItem: (name) => del(name, secrets),
};

// Over plain HTTP, browsers offer no encryption. Keep the values in memory, so that nothing is stored
// unencrypted. A reload then signs the customer out.
export const encryptedStorage = crypto.subtle ? encryptingStorage : createMemoryStorage(new Map());
