/** The sheet closes if it is dragged down by more than this fraction of its visible height. */
const CLOSE_THRESHOLD = 0.5;
const CLOSE_SPEED = 1;
const UPWARD_DRAG_LIMIT = 50;
const HEIGHT_TOLERANCE = 2;

type Place = {
  windowHeight: number;
  topInset: number;
  /** The free space below the content. */
  bottomSpace: number;
  headerHeight: number;
};

/** Returns the maximum heights of the sheet and its content. */
export function getMaximumHeights({ windowHeight, topInset, bottomSpace, headerHeight }: Place) {
  const sheet = windowHeight - topInset;
  return { sheet, content: sheet - bottomSpace - headerHeight };
}

/**
 * Returns whether the height has changed. Ignores rounding differences, and the height 0 that
 * hidden views report.
 */
export const checkIsHeightChanged = (newHeight: number, oldHeight: number) =>
  newHeight !== 0 && Math.abs(newHeight - oldHeight) >= HEIGHT_TOLERANCE;

/** Returns the position and dimming of a sheet that was dragged down by `distance` points. */
export const getDraggedSheet = (visibleHeight: number, distance: number) => ({
  lift: Math.min(visibleHeight - distance, visibleHeight + UPWARD_DRAG_LIMIT),
  dimming: Math.max(0, (visibleHeight - distance) / visibleHeight),
});

type Release = { distance: number; pointsPerMillisecond: number };

export const isDraggedClosed = (
  visibleHeight: number,
  { distance, pointsPerMillisecond }: Release,
) => pointsPerMillisecond > CLOSE_SPEED || distance > visibleHeight * CLOSE_THRESHOLD;
