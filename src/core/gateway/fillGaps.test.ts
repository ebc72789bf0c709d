import { fillGaps } from './fillGaps';

const tv = { tv: true, products: ['box'] };
const last = { me: { portfolio: tv, roles: 'all' } };

test.each([
  [
    'a lost part comes from the last response',
    { me: { portfolio: null, roles: 'few' } },
    { me: { portfolio: tv, roles: 'few' } },
  ],
  ['so does everything, if all is lost', null, last],
  [
    'what has arrived is new',
    { me: { portfolio: { tv: false, products: [] }, roles: null } },
    { me: { portfolio: { tv: false, products: [] }, roles: 'all' } },
  ],
])('%s', (_, partial, whole) => {
  expect(fillGaps<object | null>(partial, last)).toEqual(whole);
});

test('without a last response the gaps stay', () => {
  expect(fillGaps({ me: null }, undefined)).toEqual({ me: null });
});
