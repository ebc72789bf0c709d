import { getTileName, isListOfTiles, type Tile, type TileList } from '../tiles';

const positionAtEnd = /:p(\d+)$/;

export function getTilePosition(key: string, position?: number | null) {
  const digits = key.match(positionAtEnd)?.[1];
  return position ?? (digits ? Number(digits) : undefined);
}

export const getSectionFromKey = (key: string) => key.replace(positionAtEnd, '');

/** Returns one impression per tile. */
export const transformTileIntoPartialView = (category: string, tiles: TileList) =>
  tiles.flatMap(({ key, value }) => {
    const toImpression = (section: string, tile: Tile, index: number) => ({
      category,
      section,
      position: getTilePosition(key, tile.analyticsPosition) ?? index + 1,
      content: getTileName(tile),
      type: 'Impression',
      value: '',
    });

    if (!value) return [];
    if (isListOfTiles(value)) return value.map((tile, index) => toImpression(key, tile, index));
    return toImpression(getSectionFromKey(key), value, 0);
  });
