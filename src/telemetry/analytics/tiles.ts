import { UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';

export type Tile = { analyticsElement?: string | null; analyticsPosition?: number | null };

/**
 * The content of a screen, section by section. The key of a single tile can end with its position:
 * "offers:p2".
 */
export type TileList = readonly { key: string; value?: Tile | readonly Tile[] | null }[];

export const isListOfTiles = (value: Tile | readonly Tile[]): value is readonly Tile[] =>
  Array.isArray(value);

export const getTileName = (tile: Tile) => tile.analyticsElement ?? UNTITLED_ANALYTICS_ELEMENT;

/** Creates parts of a tile list. Join them in the order in which the screen shows them. */
export const format = {
  if: (condition: unknown, key: string, element?: string | null): TileList =>
    condition ? [{ key, value: { analyticsElement: element } }] : [],

  each: (key: string, items?: readonly (Tile | null | undefined)[] | null): TileList =>
    items?.length
      ? [{ key, value: items.map((item) => ({ analyticsElement: item?.analyticsElement })) }]
      : [],
};

/** Returns one context value per tile: { "tile.0": "broadband:devices:p1:laptop" }. */
export function formatTilesWithPrefix(prefix: string, tiles: TileList = []) {
  const names = tiles.flatMap(({ key, value }) => {
    if (!value) return [];
    if (!isListOfTiles(value)) return `${prefix}:${key}:${getTileName(value)}`;
    return value.map(
      (tile, index) =>
        `${prefix}:${key}:p${tile.analyticsPosition ?? index + 1}:${getTileName(tile)}`,
    );
  });
  return Object.fromEntries(names.map((name, index) => [`tile.${index}`, name]));
}
