import { hasPermission, VIEW_BILL } from './permissions';

const entry = (authorised: unknown) => ({ id: VIEW_BILL, authorised });

test.each([
  ['a string does not count as a grant', [entry('true')], false],
  ['one grant is enough', [null, entry(false), entry(true)], true],
  ['nothing is granted until the list has loaded', undefined, false],
])('%s', (_, permissions, expected) => {
  expect(hasPermission(permissions, VIEW_BILL)).toBe(expected);
});
