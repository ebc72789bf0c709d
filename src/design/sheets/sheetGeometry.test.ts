import {
  checkIsHeightChanged,
  getDraggedSheet,
  getMaximumHeights,
  isDraggedClosed,
} from './sheetGeometry';

test('a sheet stays below the status bar, and its content stays above the bottom space', () => {
  const place = { windowHeight: 800, topInset: 40, bottomSpace: 30, headerHeight: 80 };
  expect(getMaximumHeights(place)).toEqual({ sheet: 760, content: 650 });
});

test.each([
  ['a hidden view', 0, 300, false],
  ['a rounding difference', 301, 300, false],
  ['taller content', 302, 300, true],
  ['shorter content', 298, 300, true],
  ['the first measurement', 300, 0, true],
])('%s (%i after %i) counts as a change: %s', (_, height, oldHeight, isChanged) => {
  expect(checkIsHeightChanged(height, oldHeight)).toBe(isChanged);
});

test.each([
  ['down', 100, { lift: 300, dimming: 0.75 }],
  ['below the edge', 500, { lift: -100, dimming: 0 }],
  ['a little up', -20, { lift: 420, dimming: 1.05 }],
  ['up as far as it goes', -200, { lift: 450, dimming: 1.5 }],
])('the sheet follows the finger %s', (_, distance, sheet) => {
  expect(getDraggedSheet(400, distance)).toEqual(sheet);
});

test.each([
  ['stays open if it is released half way down', 200, 0, false],
  ['closes if it is released beyond half way', 201, 0, true],
  ['closes if it is released at high speed', 10, 1.01, true],
  ['stays open if it is released too slowly', 10, 1, false],
  ['stays open if it is dragged up', -300, -3, false],
])('a sheet %s', (_, distance, pointsPerMillisecond, isClosed) => {
  expect(isDraggedClosed(400, { distance, pointsPerMillisecond })).toBe(isClosed);
});
