const tableOf = <Key extends string>(keys: readonly Key[], suffix: string) =>
  Object.fromEntries(keys.map((key) => [key, key + suffix])) as Record<Key, string>;

/** Returns a table for products whose key is their product code. */
export const codesOf = <Key extends string>(keys: readonly Key[]) => tableOf(keys, '');

/**
 * Returns a table for Irish products. Their code is the key of the British product with the suffix
 * "_ROI".
 */
export const irishCodesOf = <Key extends string>(keys: readonly Key[]) => tableOf(keys, '_ROI');
