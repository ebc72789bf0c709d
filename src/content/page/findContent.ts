import type { PageVariant } from 'core/content';
import { resolveKey } from 'helpers/screens';

/** Returns the first item with exactly this key. */
export const findByKey = <Item extends { key: string }>(
  items: readonly Item[] | undefined,
  key: string,
) => items?.find((item) => item.key === key);

/** Returns the item at `index`, or the item with this key if there is no `index`. */
export const findByKeyOrIndex = <Item extends { key: string }>(
  items: readonly Item[] | undefined,
  key: string,
  index?: number,
) => (index === undefined ? findByKey(items, key) : items?.[index]);

type Holder = { key: string; section?: readonly Holder[]; cta?: readonly Holder[] };

/**
 * Returns whether the items contain the one at the end of a path of keys: a pod, a section if there is
 * one, and a button. Each key can be relative to the one before it, and the first to `holderKey`.
 */
export function containsPath(
  items: readonly Holder[],
  holderKey: string,
  [key, ...rest]: readonly string[],
): boolean {
  if (key === undefined) return true;
  const item = findByKey(items, resolveKey(holderKey, key));
  return !!item && containsPath([...(item.section ?? []), ...(item.cta ?? [])], item.key, rest);
}

export const selectPodByKey = (pageVariant: PageVariant | null | undefined, key: string) =>
  findByKey(pageVariant?.pods, key);
