import type { KeyValueStorage } from './port';

export const createMemoryStorage = (entries: Map<string, string>): KeyValueStorage => ({
  getItem: async (key) => entries.get(key) ?? null,
  setItem: async (key, text) => {
    entries.set(key, text);
  },
  removeItem: async (key) => {
    entries.delete(key);
  },
});

export const stored = new Map<string, string>();

export const storage = createMemoryStorage(stored);
