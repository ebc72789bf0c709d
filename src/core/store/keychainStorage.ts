import { encryptedStorage } from 'platform/encryptedStorage';
import { keychain } from 'platform/keychain';
import type { KeyValueStorage } from 'platform/storage/port';
import { logKeychainMigration } from './logKeychainMigration';

const getKeychainServiceKey = (key: string) => `keychain:${key}`;

const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/**
 * A phone refuses to read until it has been unlocked for the first time. Whoever gives up at once
 * signs the customer out.
 */
async function readPatiently<Value>(read: () => Promise<Value>, triesLeft = 30): Promise<Value> {
  try {
    return await read();
  } catch (failure) {
    if (triesLeft === 0) throw failure;
    await pause(1000);
    return readPatiently(read, triesLeft - 1);
  }
}

async function readOrMigrate(key: string): Promise<string | null> {
  const service = getKeychainServiceKey(key);
  const secret = await keychain.read(service);
  if (secret) {
    logKeychainMigration({
      message: 'Keychain migration skipped - token already exists in Keychain',
      custom: { data: secret },
    });
    return secret;
  }
  const earlier = await encryptedStorage.getItem(key);
  if (!earlier) {
    logKeychainMigration({
      message: 'No existing token found in Keychain or EncryptedStorage',
    });
    return earlier;
  }
  await keychain.write(service, earlier);
  logKeychainMigration({
    message: 'Keychain migration completed successfully',
    custom: { data: earlier },
  });
  return earlier;
}

/** A stored slice is a JSON record of JSON texts. */
type Fields = Partial<Record<string, string>>;

function readFields(text: string | null): Fields {
  try {
    return JSON.parse(text ?? '{}');
  } catch {
    return {};
  }
}

/** What is stored, with the fields that have changed from one state to the next. */
function applyChanges(stored: Fields, before: Fields, after: Fields): Fields {
  const changed = Object.keys({ ...before, ...after }).filter(
    (name) => before[name] !== after[name],
  );
  return { ...stored, ...Object.fromEntries(changed.map((name) => [name, after[name]])) };
}

/** Keeps a slice in the keychain, and a copy where versions before the keychain kept it. */
export function createKeychainStorage(): KeyValueStorage {
  let known: Fields = {};
  let lastWrite = Promise.resolve();

  /** The store saves again without waiting; an older state must not arrive last. */
  const inTurn = (write: () => Promise<void>) => {
    lastWrite = lastWrite.then(write, write);
    return lastWrite;
  };

  return {
    async getItem(key) {
      const text = await readPatiently(() => readOrMigrate(key));
      known = readFields(text);
      return text;
    },
    setItem: (key, text) =>
      inTurn(async () => {
        const service = getKeychainServiceKey(key);
        const fields: Fields = JSON.parse(text);
        // Browser tabs share the place: whatever this one has not changed may be newer there.
        const stored = readFields(await keychain.read(service));
        const merged = JSON.stringify(applyChanges(stored, known, fields));
        await encryptedStorage.setItem(key, merged);
        await keychain.write(service, merged);
        known = fields;
      }),
    removeItem: (key) =>
      inTurn(async () => {
        await encryptedStorage.removeItem(key);
        await keychain.reset(getKeychainServiceKey(key));
        known = {};
      }),
  };
}
