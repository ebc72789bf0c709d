import type { PageVariant } from 'core/content';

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

export const selectPodByKey = (pageVariant: PageVariant | null | undefined, key: string) =>
  findByKey(pageVariant?.pods, key);
