const tableOf = <Key extends string>(keys: readonly Key[], suffix: string) =>
  Object.fromEntries(keys.map((key) => [key, key + suffix])) as Record<Key, string>;

/** Products that are called by their code. */
export const codesOf = <Key extends string>(keys: readonly Key[]) => tableOf(keys, '');

/** Irish products that are called as their British twins are. */
export const irishCodesOf = <Key extends string>(keys: readonly Key[]) => tableOf(keys, '_ROI');
