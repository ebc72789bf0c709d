type Tile = { analyticsElement?: string; category?: string };

/**
 * Returns only the fields that analytics needs, for the tiles of one category or for all tiles.
 *
 * @reserved Agreed with the operator, but not used yet.
 */
export const minifyTransformedData = (items?: readonly Tile[] | null, category?: string) =>
  items
    ?.filter((item) => !category || item.category === category)
    .map(({ analyticsElement }) => ({ analyticsElement }));
