/** Share of the visible height beyond which a released drag closes the sheet. */
const CLOSE_THRESHOLD = 0.5;
const CLOSE_SPEED = 1;
const UPWARD_DRAG_LIMIT = 50;
const HEIGHT_TOLERANCE = 2;

type Place = {
  windowHeight: number;
  topInset: number;
  /** What the content keeps free at the bottom. */
  bottomSpace: number;
  headerHeight: number;
};

/** How high the sheet and its content may grow. */
export function getMaximumHeights({ windowHeight, topInset, bottomSpace, headerHeight }: Place) {
  const sheet = windowHeight - topInset;
  return { sheet, content: sheet - bottomSpace - headerHeight };
}

/** Whether a measured height is news. Parts that are not shown measure 0. */
export const checkIsHeightChanged = (newHeight: number, oldHeight: number) =>
  newHeight !== 0 && Math.abs(newHeight - oldHeight) >= HEIGHT_TOLERANCE;

/** Where a finger holds a sheet, in points below the place it was taken at. */
export const getDraggedSheet = (visibleHeight: number, distance: number) => ({
  lift: Math.min(visibleHeight - distance, visibleHeight + UPWARD_DRAG_LIMIT),
  dimming: Math.max(0, (visibleHeight - distance) / visibleHeight),
});

type Release = { distance: number; pointsPerMillisecond: number };

export const isDraggedClosed = (
  visibleHeight: number,
  { distance, pointsPerMillisecond }: Release,
) => pointsPerMillisecond > CLOSE_SPEED || distance > visibleHeight * CLOSE_THRESHOLD;
