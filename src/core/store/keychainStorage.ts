import { encryptedStorage } from 'platform/encryptedStorage';
import { keychain } from 'platform/keychain';
import { storage } from 'platform/storage';
import type { KeyValueStorage } from 'platform/storage/port';
import { logKeychainMigration } from './logKeychainMigration';

const getKeychainServiceKey = (key: string) => `keychain:${key}`;

async function readOrMigrate(key: string): Promise<string | null> {
  // Until an iPhone is unlocked for the first time, its keychain can seem to be empty. The other
  // storage rejects then.
  await storage.getItem(key);
  const service = getKeychainServiceKey(key);
  const secret = await keychain.read(service);
  if (secret) {
    logKeychainMigration('Keychain migration skipped - token already exists in Keychain', secret);
    return secret;
  }
  const earlier = await encryptedStorage.getItem(key);
  if (earlier) {
    await keychain.write(service, earlier);
    logKeychainMigration('Keychain migration completed successfully', earlier);
  } else {
    logKeychainMigration('No existing token found in Keychain or EncryptedStorage');
  }
  return earlier;
}

/**
 * Stores a slice in the keychain. Also writes a copy to the encrypted storage, where older versions
 * of the app read it.
 */
export function createKeychainStorage(): KeyValueStorage {
  let lastWrite = Promise.resolve();
  /** What both places contain, if this run has written it. */
  let writtenText: string | undefined;

  /**
   * Runs writes one after the other. The store does not wait for a write to end, and an older state
   * must not overwrite a newer one.
   */
  const enqueue = (write: () => Promise<void>) => {
    lastWrite = lastWrite.then(write, write);
    return lastWrite;
  };

  return {
    getItem: readOrMigrate,
    setItem: (key, text) =>
      enqueue(async () => {
        if (text === writtenText) return;
        writtenText = undefined;
        // Throws if the text is not valid JSON, before it replaces a valid value.
        JSON.parse(text);
        // Write to the keychain first, because the next start reads it first and the app might be
        // closed between the two writes.
        await keychain.write(getKeychainServiceKey(key), text);
        await encryptedStorage.setItem(key, text);
        writtenText = text;
      }),
    removeItem: (key) =>
      enqueue(async () => {
        writtenText = undefined;
        await encryptedStorage.removeItem(key);
        await keychain.reset(getKeychainServiceKey(key));
      }),
  };
}
