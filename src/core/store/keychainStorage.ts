import { appState } from 'platform/appState';
import { encryptedStorage } from 'platform/encryptedStorage';
import { keychain } from 'platform/keychain';
import type { KeyValueStorage } from 'platform/storage/port';
import { logKeychainMigration } from './logKeychainMigration';

const getKeychainServiceKey = (key: string) => `keychain:${key}`;

const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/**
 * A phone that has not been unlocked since it was switched on may start the app and yet refuse to
 * read. Whoever gives up then signs the customer out, so only an app in use counts its tries.
 */
async function readWithRetries<Value>(read: () => Promise<Value>, triesLeft = 5): Promise<Value> {
  try {
    return await read();
  } catch (failure) {
    if (triesLeft === 0) throw failure;
    await pause(1000);
    return readWithRetries(read, appState.isActive() ? triesLeft - 1 : triesLeft);
  }
}

async function readOrMigrate(key: string): Promise<string | null> {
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

/** Keeps a slice in the keychain, and a copy where versions before the keychain kept it. */
export function createKeychainStorage(): KeyValueStorage {
  let lastWrite = Promise.resolve();

  /** The store saves again without waiting; an older state must not arrive last. */
  const inTurn = (write: () => Promise<void>) => {
    lastWrite = lastWrite.then(write, write);
    return lastWrite;
  };

  return {
    getItem: (key) => readWithRetries(() => readOrMigrate(key)),
    setItem: (key, text) =>
      inTurn(async () => {
        // Fails for anything but JSON, before it takes the place of something better.
        JSON.parse(text);
        // The next start reads the keychain first, and the app may end between the two.
        await keychain.write(getKeychainServiceKey(key), text);
        await encryptedStorage.setItem(key, text);
      }),
    removeItem: (key) =>
      inTurn(async () => {
        await encryptedStorage.removeItem(key);
        await keychain.reset(getKeychainServiceKey(key));
      }),
  };
}
