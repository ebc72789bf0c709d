/** A table of product codes that are called by themselves, or by themselves without their suffix. */
export const codesOf = <Key extends string>(keys: readonly Key[], suffix = '') =>
  Object.fromEntries(keys.map((key) => [key, key + suffix])) as Record<Key, string>;
