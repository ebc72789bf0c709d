/** Tiles may stand out of the list, up to the edges of the screen. */
export const standOut = {
  style: { overflow: 'visible' },
  // Android would otherwise take away those that stand out altogether.
  removeClippedSubviews: false,
} as const;

/** Lets the list come to rest only at the start of a tile. */
export const snapBy = (interval: number) =>
  ({ snapToInterval: interval, snapToAlignment: 'start', decelerationRate: 0 }) as const;
