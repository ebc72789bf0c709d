import { resolveModifyBasketTrackingData, transformBasketDataToAdobe } from './basketTracking';
import { type BasketResponse, basketContainsFreeTrial, getRemovedBasketData } from './readBasket';

const basketOf = (monthly: unknown[], oneOff: unknown[] = []) =>
  ({
    sales: { basket: { monthlyItems: { items: monthly }, oneOffItems: { items: oneOff } } },
  }) as BasketResponse;

const sports = {
  reference: 'SP',
  action: 'PROVIDE',
  cost: { recurring: { price: { main: 25 } }, oneOff: { price: { main: 20 } } },
  contract: { duration: 'P24M' },
};
const trial = { reference: 'UHD', offers: [null, { reference: 'uhd_Free_Trial' }] };

test.each([
  [basketOf([sports]), ';SP;1;25;;eVar26=monthly|eVar48=P24M|eVar84=PROVIDE'],
  [basketOf([trial]), ';UHD;1;;;eVar26=FREE_TRIAL|eVar48=null|eVar84='],
  [basketOf([null], [sports]), ',;SP;1;20;;eVar26=oneoff_upfront|eVar48=null|eVar84=PROVIDE'],
  [undefined, ''],
])('formats basket %# for analytics', (basket, text) => {
  expect(transformBasketDataToAdobe(basket)).toBe(text);
});

test.each([
  ['add', 'P24M', ';SP;1;;eVar48=P24M|eVar84=PROVIDE', 'scAdd'],
  ['remove', undefined, ';SP;1;;eVar84=PROVIDE', 'scRemove'],
] as const)('tracks the action "%s"', (basketAction, contractLength, products, events) => {
  const modification = { reference: 'SP', action: 'PROVIDE', contractLength } as const;
  expect(resolveModifyBasketTrackingData(basketAction, [modification])).toEqual({
    '&&products': products,
    '&&events': events,
  });
});

test('finds free trials only in monthly items', () => {
  expect([basketOf([trial]), basketOf([], [trial])].map(basketContainsFreeTrial)).toEqual([
    true,
    false,
  ]);
});

test('compares monthly and one-off items separately to find removed items', () => {
  const removed = getRemovedBasketData(
    basketOf([sports, null, trial], [sports]),
    basketOf([sports]),
  );
  expect(removed).toEqual(basketOf([trial], [sports]));
});
