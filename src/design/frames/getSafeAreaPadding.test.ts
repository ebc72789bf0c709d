import { getSafeAreaPadding } from './getSafeAreaPadding';

const insets = { top: 47, bottom: 34, left: 1, right: 2 };

test.each([
  ['uses the insets by default', {}, [47, 34, 1, 2]],
  ['padding in the style replaces the insets', { padding: 0 }, [0, 0, 0, 0]],
  [
    'padding for one side takes precedence over padding for all sides',
    { padding: 8, paddingBottom: 0 },
    [8, 0, 8, 8],
  ],
])('%s', (_, style, [paddingTop, paddingBottom, paddingLeft, paddingRight]) => {
  expect(getSafeAreaPadding(style, insets)).toEqual({
    paddingTop,
    paddingBottom,
    paddingLeft,
    paddingRight,
  });
});
