/** Lets tiles overflow the list, up to the edges of the screen. */
export const allowOverflow = {
  style: { overflow: 'visible' },
  // Otherwise, Android removes the tiles that are completely outside the list.
  removeClippedSubviews: false,
} as const;

/** Makes the list snap to the start of a tile. */
export const snapBy = (interval: number) =>
  ({ snapToInterval: interval, snapToAlignment: 'start', decelerationRate: 0 }) as const;
