import { getFirstNonEmptyValue, isEmpty } from './values';

test.each([
  [undefined, true],
  [null, true],
  ['', true],
  [[], true],
  [{}, true],
  [' ', false],
  [0, false],
  [Number.NaN, false],
  [false, false],
  [() => {}, false],
])('isEmpty(%p) is %p', (value, expected) => {
  expect(isEmpty(value)).toBe(expected);
});

test('returns the first value that is not empty, of a list or of all arguments', () => {
  expect(getFirstNonEmptyValue<unknown>(null, '', {}, 0, 'x')).toBe(0);
  expect(getFirstNonEmptyValue(['', 'a'])).toBe('a');
  expect(getFirstNonEmptyValue<unknown>([], 'b')).toBeUndefined();
});
