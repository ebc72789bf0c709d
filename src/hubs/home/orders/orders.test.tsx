import { shouldTrackOrders } from './useOrderTrackingData';

const order = (...types: string[]) => ({
  title: null,
  events: types.map((type) => ({ type, subtype: null, visit: null })),
});
const nothingMoved = { orders: false, visits: false };
const visitsMoved = { orders: false, visits: true };

test.each([
  ['no tile without orders', [], nothingMoved, false],
  ['a tile for a visit', [order('VISIT')], nothingMoved, true],
  [
    'no tile for visits that are shown as updates',
    [order('VISIT', 'Visit'), order()],
    visitsMoved,
    false,
  ],
  ['a tile if one of them is a delivery', [order('VISIT'), order('DELIVERY')], visitsMoved, true],
  ['a tile for an order without events', [{ title: null, events: null }], visitsMoved, true],
  [
    'no tile for orders that are shown as updates',
    [order('DELIVERY')],
    { orders: true, visits: false },
    false,
  ],
])('Home has %s', (_, orders, moved, isShown) => {
  expect(shouldTrackOrders(orders, moved)).toBe(isShown);
});
