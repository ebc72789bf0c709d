import { fillGaps } from './fillGaps';

const tv = { tv: true, products: ['box'] };
const last = { me: { portfolio: tv, roles: 'all' } };

test.each([
  [
    'fills in a missing part from the last response',
    { me: { portfolio: null, roles: 'few' } },
    { me: { portfolio: tv, roles: 'few' } },
  ],
  ['returns the last response if there is no data', null, last],
  [
    'keeps all data that has arrived',
    { me: { portfolio: { tv: false, products: [] }, roles: null } },
    { me: { portfolio: { tv: false, products: [] }, roles: 'all' } },
  ],
])('%s', (_, partial, whole) => {
  expect(fillGaps<object | null>(partial, last)).toEqual(whole);
});

test('leaves nulls in place if there is no last response', () => {
  expect(fillGaps({ me: null }, undefined)).toEqual({ me: null });
});
