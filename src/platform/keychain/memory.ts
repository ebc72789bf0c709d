import { createMemoryStorage } from 'platform/storage/memory';
import type { Keychain } from './port';

export const secrets = new Map<string, string>();

const { getItem, setItem, removeItem } = createMemoryStorage(secrets);

export const keychain: Keychain = { read: getItem, write: setItem, reset: removeItem };
