import { shouldTrackOrders } from './useOrderTrackingData';

const order = (...types: string[]) => ({
  title: null,
  events: types.map((type) => ({ type, subtype: null, visit: null })),
});
const nothingMoved = { orders: false, visits: false };
const visitsMoved = { orders: false, visits: true };

test.each([
  ['no orders, no tile', [], nothingMoved, false],
  ['a visit shows while it is no update', [order('VISIT')], nothingMoved, true],
  ['visits that are updates do not', [order('VISIT', 'Visit'), order()], visitsMoved, false],
  ['a delivery among them does', [order('VISIT'), order('DELIVERY')], visitsMoved, true],
  ['so does an order without events', [{ title: null, events: null }], visitsMoved, true],
  ['orders that are updates never do', [order('DELIVERY')], { orders: true, visits: false }, false],
])('%s', (_, orders, elsewhere, isShown) => {
  expect(shouldTrackOrders(orders, elsewhere)).toBe(isShown);
});
