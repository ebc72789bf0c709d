import { createMemoryStorage } from 'platform/storage/memory';

export const encrypted = new Map<string, string>();

export const encryptedStorage = createMemoryStorage(encrypted);
