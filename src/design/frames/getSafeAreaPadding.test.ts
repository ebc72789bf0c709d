import { getSafeAreaPadding } from './getSafeAreaPadding';

const insets = { top: 47, bottom: 34, left: 1, right: 2 };

test.each([
  ['filling the screen', {}, [47, 34, 1, 2]],
  ['a style without padding', { padding: 0 }, [0, 0, 0, 0]],
  ['one side wins over all', { padding: 8, paddingBottom: 0 }, [8, 0, 8, 8]],
])('%s', (_, style, [paddingTop, paddingBottom, paddingLeft, paddingRight]) => {
  expect(getSafeAreaPadding(style, insets)).toEqual({
    paddingTop,
    paddingBottom,
    paddingLeft,
    paddingRight,
  });
});
