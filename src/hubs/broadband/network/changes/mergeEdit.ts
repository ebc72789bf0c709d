/** What a form has loaded, and what the customer has made of it. */
export type FormEdit<Fields> = { loaded?: Fields; chosen: Fields };

/**
 * Returns the stored fields with the customer's edits applied. Fields that the
 * customer has not changed keep their stored values, which another phone may have changed.
 */
export function mergeEdit<Fields extends object>(
  stored: Fields,
  { loaded, chosen }: FormEdit<Fields>,
): Fields {
  if (!loaded) return chosen;
  const merged = { ...chosen };
  for (const field of Object.keys(chosen) as (keyof Fields)[]) {
    const isUnchanged = JSON.stringify(chosen[field]) === JSON.stringify(loaded[field]);
    if (isUnchanged) merged[field] = stored[field];
  }
  return merged;
}

/**
 * Merges a list item by item: items that another phone has added stay, and items deleted there are
 * removed.
 */
export function mergeLists<Item>(
  stored: readonly Item[],
  { loaded = [], chosen }: FormEdit<readonly Item[]>,
  isSame: (one: Item, other: Item) => boolean = Object.is,
): Item[] {
  const findIn = (items: readonly Item[], item: Item) => items.find((each) => isSame(each, item));
  const kept = chosen.flatMap((item) => findIn(stored, item) ?? (findIn(loaded, item) ? [] : item));
  const addedElsewhere = stored.filter((item) => !findIn([...loaded, ...chosen], item));
  return [...kept, ...addedElsewhere];
}
