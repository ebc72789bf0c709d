import { createStore, get, update } from 'idb-keyval';
import { createMemoryStorage } from 'platform/storage/memory';
import type { KeyValueStorage } from 'platform/storage/port';

type Secret = { iv: number[]; encrypted: number[] };

const algorithm = 'AES-GCM';
const keys = createStore('secrets', 'secrets');

/** Scripts can use this key, but cannot read or export it. */
const readKey = () => get<CryptoKey>(algorithm, keys);

async function getKey(): Promise<CryptoKey> {
  const held = await readKey();
  if (held) return held;
  const fresh = await crypto.subtle.generateKey({ name: algorithm, length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have stored a key in the meantime. Keep the first one.
  await update<CryptoKey>(algorithm, (first = fresh) => first, keys);
  return getKey();
}

async function decrypt(secret: string, key: CryptoKey) {
  const { iv, encrypted }: Secret = JSON.parse(secret);
  const parameters = { name: algorithm, iv: Uint8Array.from(iv) };
  const bytes = await crypto.subtle.decrypt(parameters, key, Uint8Array.from(encrypted));
  return new TextDecoder().decode(bytes);
}

const getEntry = (name: string) => `secret:${name}`;

/**
 * Stores the key in IndexedDB, and the encrypted values in `localStorage`. If the customer leaves a
 * page during a write to IndexedDB, Safari can suspend the page before the write has ended, and every
 * later page then waits for it. The key is written only once.
 */
const encryptingStorage: KeyValueStorage = {
  async getItem(name) {
    const secret = localStorage.getItem(getEntry(name));
    const key = secret && (await readKey());
    // Browsers can delete the key alone. Its values are lost then, and a retry would not help.
    return key ? decrypt(secret, key).catch(() => null) : null;
  },
  async setItem(name, text) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const bytes = new TextEncoder().encode(text);
    const encrypted = await crypto.subtle.encrypt({ name: algorithm, iv }, await getKey(), bytes);
    const secret: Secret = { iv: [...iv], encrypted: [...new Uint8Array(encrypted)] };
    localStorage.setItem(getEntry(name), JSON.stringify(secret));
  },
  removeItem: async (name) => localStorage.removeItem(getEntry(name)),
};

// Over plain HTTP, browsers offer no encryption. Keep the values in memory, so that nothing is stored
// unencrypted. A reload then signs the customer out.
export const encryptedStorage = crypto.subtle ? encryptingStorage : createMemoryStorage(new Map());
