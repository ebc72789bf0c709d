import { getSafeAreaPadding } from './getSafeAreaPadding';

const insets = { top: 47, bottom: 34, left: 1, right: 2 };

test.each([
  ['opened by another screen', {}, false, [0, 34, 1, 2]],
  ['opened by a link', {}, true, [47, 34, 1, 2]],
  ['a style without padding', { padding: 0 }, true, [0, 0, 0, 0]],
  ['one side wins over all', { padding: 8, paddingBottom: 0 }, false, [8, 0, 8, 8]],
])('%s', (_, style, isFromDeeplink, [paddingTop, paddingBottom, paddingLeft, paddingRight]) => {
  expect(getSafeAreaPadding(style, insets, isFromDeeplink)).toEqual({
    paddingTop,
    paddingBottom,
    paddingLeft,
    paddingRight,
  });
});
