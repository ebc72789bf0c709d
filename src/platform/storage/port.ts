/**
 * Unencrypted key-value storage. It survives a restart, and anyone with access to the device can
 * read it.
 */
export type KeyValueStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};
