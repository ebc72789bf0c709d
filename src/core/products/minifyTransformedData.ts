type Tile = { analyticsElement?: string; category?: string };

/** What analytics needs of the product tiles, of one category or of all. */
export const minifyTransformedData = (items?: readonly Tile[] | null, category?: string) =>
  items
    ?.filter((item) => !category || item.category === category)
    .map(({ analyticsElement }) => ({ analyticsElement }));
