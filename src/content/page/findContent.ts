import type { PageVariant } from 'core/content';

/** The first item with exactly this key. */
export const findByKey = <Item extends { key: string }>(
  items: readonly Item[] | undefined,
  key: string,
) => items?.find((item) => item.key === key);

/** A position, where one is given, wins over the key. */
export const findByKeyOrIndex = <Item extends { key: string }>(
  items: readonly Item[] | undefined,
  key: string,
  index?: number,
) => (index === undefined ? findByKey(items, key) : items?.[index]);

export const selectPodByKey = (pageVariant: PageVariant | null | undefined, key: string) =>
  findByKey(pageVariant?.pods, key);
