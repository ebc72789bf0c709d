import { UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';

export type Tile = { analyticsElement?: string | null; analyticsPosition?: number | null };

/** What a screen shows, section by section. A single tile's position ends its key: "offers:p2". */
export type TileList = readonly { key: string; value?: Tile | readonly Tile[] | null }[];

export const isListOfTiles = (value: Tile | readonly Tile[]): value is readonly Tile[] =>
  Array.isArray(value);

export const nameTile = (tile: Tile) => tile.analyticsElement ?? UNTITLED_ANALYTICS_ELEMENT;

/** Pieces of a tile list, to be joined in the order of the screen. */
export const format = {
  if: (condition: unknown, key: string, element?: string | null): TileList =>
    condition ? [{ key, value: { analyticsElement: element } }] : [],

  each: (key: string, items?: readonly (Tile | null | undefined)[] | null): TileList =>
    items?.length
      ? [{ key, value: items.map((item) => ({ analyticsElement: item?.analyticsElement })) }]
      : [],
};

/** One context value for each tile: { "tile.0": "broadband:devices:p1:laptop" }. */
export function formatTilesWithPrefix(prefix: string, tiles: TileList = []) {
  const names = tiles.flatMap(({ key, value }) => {
    if (!value) return [];
    if (!isListOfTiles(value)) return `${prefix}:${key}:${nameTile(value)}`;
    return value.map(
      (tile, index) => `${prefix}:${key}:p${tile.analyticsPosition ?? index + 1}:${nameTile(tile)}`,
    );
  });
  return Object.fromEntries(names.map((name, index) => [`tile.${index}`, name]));
}
