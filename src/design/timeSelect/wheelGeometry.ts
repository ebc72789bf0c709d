// A wheel lays out its values twice and keeps near the middle, so that it seems to have no end.

export const ITEM_HEIGHT = 40;
export const WHEEL_HEIGHT = 200;

export const duplicateArray = <Item>(items: readonly Item[]) => [...items, ...items];

/** The item on the centre line. */
export const getPosition = (offset: number) => Math.round(offset / ITEM_HEIGHT);

/** Where the second copy begins. */
export const getCenterPoint = (count: number) => count * ITEM_HEIGHT;

/** Of the two offsets that show this position's value, the one nearer the middle. */
export function getPointNearCenter(count: number, position: number, centre: number) {
  const remainder = position % count;
  const steps = remainder > (count + 1) / 2 ? remainder - count : remainder;
  return centre + steps * ITEM_HEIGHT;
}

export const isInOuterQuarter = (count: number, position: number) =>
  position < count / 2 || position > 2 * count - count / 2;
