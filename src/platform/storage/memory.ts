import type { KeyValueStorage } from './port';

export const stored = new Map<string, string>();

export const storage: KeyValueStorage = {
  getItem: async (key) => stored.get(key) ?? null,
  setItem: async (key, text) => {
    stored.set(key, text);
  },
  removeItem: async (key) => {
    stored.delete(key);
  },
};
