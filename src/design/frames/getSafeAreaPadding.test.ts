import { getSafeAreaPadding } from './getSafeAreaPadding';

const insets = { top: 47, bottom: 34, left: 1, right: 2 };

test.each([
  ['in a sheet', {}, true, [0, 34, 1, 2]],
  ['filling the screen', {}, false, [47, 34, 1, 2]],
  ['a style without padding', { padding: 0 }, false, [0, 0, 0, 0]],
  ['one side wins over all', { padding: 8, paddingBottom: 0 }, false, [8, 0, 8, 8]],
])('%s', (_, style, isInSheet, [paddingTop, paddingBottom, paddingLeft, paddingRight]) => {
  expect(getSafeAreaPadding(style, insets, isInSheet)).toEqual({
    paddingTop,
    paddingBottom,
    paddingLeft,
    paddingRight,
  });
});
