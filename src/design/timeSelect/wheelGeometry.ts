// A wheel renders its values twice and stays near the middle, so that it seems endless.

export const ITEM_HEIGHT = 40;
export const WHEEL_HEIGHT = 200;

export const duplicateArray = <Item>(items: readonly Item[]) => [...items, ...items];

/** Returns the index of the item on the centre line. */
export const getPosition = (offset: number) => Math.round(offset / ITEM_HEIGHT);

/** Returns the offset at which the second copy of the values starts. */
export const getCenterPoint = (count: number) => count * ITEM_HEIGHT;

/**
 * Returns the offset of a value. Each value appears twice, so this picks the one nearer to the
 * middle.
 */
export function getPointNearCenter(count: number, position: number, centre: number) {
  const remainder = position % count;
  const steps = remainder > (count + 1) / 2 ? remainder - count : remainder;
  return centre + steps * ITEM_HEIGHT;
}

export const isInOuterQuarter = (count: number, position: number) =>
  position < count / 2 || position > 2 * count - count / 2;
