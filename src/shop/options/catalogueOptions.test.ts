import type { BasketResponse } from '../basket/readBasket';
import { type CatalogueOption, isSafeToAdd, markBasket } from './catalogueOptions';

const change = {
  basketAction: 'add',
  modifications: [{ reference: 'MOV_COMP', contractLength: 'P12M' }],
} as const;

const cinema = (duration?: string) => ({
  reference: 'MOV_COMP',
  contract: duration ? { duration } : null,
});

const basketWith = (items: unknown[] | null, isPartial?: boolean) =>
  ({ sales: { basket: items && { monthlyItems: { items } } }, isPartial }) as BasketResponse;

test.each<[string, BasketResponse, boolean | null, boolean]>([
  ['the basket has only other products', basketWith([{ reference: 'UHD' }]), null, true],
  [
    'one of its items is null, and the catalogue shows that it is another',
    basketWith([null]),
    false,
    true,
  ],
  [
    'one of its items has no reference, but the catalogue shows this one',
    basketWith([{ reference: null }]),
    true,
    false,
  ],
  ['one of its items is missing because of an error', basketWith([null], true), false, false],
  ['it is null, and the catalogue confirms that', basketWith(null), false, true],
  ['it is null, and the catalogue does not know', basketWith(null), null, false],
  ['it is null because of an error', basketWith(null, true), false, false],
  ['it could not be fetched', undefined, false, false],
  ['it contains another option', basketWith([cinema('P24M')], true), null, true],
  [
    'it shows no contract, but the catalogue shows that it is another',
    basketWith([cinema()]),
    false,
    true,
  ],
  ['it shows no contract, and the catalogue shows this one', basketWith([cinema()]), true, false],
  ['it shows no contract, and the catalogue does not know', basketWith([cinema()]), null, false],
  ['it shows no contract because of an error', basketWith([cinema()], true), false, false],
  [
    'it shows no contract length because of an error',
    basketWith([{ ...cinema(), contract: { duration: null } }], true),
    false,
    false,
  ],
])('whether an option is safe to add if %s', (_, basket, inBasket, isSafe) => {
  const options = [{ ...cinema('P12M'), inBasket } as CatalogueOption];
  expect(isSafeToAdd(options, basket, change)).toBe(isSafe);
});

test.each([
  ['PROVIDE', true],
  ['MODIFY', true],
  ['CEASE', false],
])('whether an item with the action %s is in the basket', (action, inBasket) => {
  const options = [cinema('P12M') as CatalogueOption];
  const basket = basketWith([{ ...cinema('P12M'), action }]);
  expect(markBasket(options, basket)).toMatchObject([{ inBasket }]);
});

test.each([
  ['the ordinary option', null, [true, false]],
  ['the free trial', [{ reference: 'MOV_COMP_FREE_TRIAL' }], [false, true]],
])(
  'marks only %s if the basket contains it, although both have the same contract',
  (_, offers, marks) => {
    const options = [
      cinema(),
      { ...cinema(), specialisations: ['FREE_TRIAL'] },
    ] as CatalogueOption[];
    const marked = markBasket(options, basketWith([{ ...cinema(), offers }]));
    expect(marked.map(({ inBasket }) => inBasket)).toEqual(marks);
  },
);

test.each([
  ['"P1Y" instead of "P12M", also if the catalogue is stale', 'P1Y', false],
  ['a contract without a duration, but the catalogue marks the option', 'ANNUAL', true],
])('marks an option in the basket if the basket writes %s', (_, duration, inBasket) => {
  const options = [
    { ...cinema('P12M'), inBasket },
    { ...cinema(), inBasket: false },
  ] as CatalogueOption[];
  const marked = markBasket(options, basketWith([cinema(duration)]));
  expect(marked.map(({ inBasket }) => inBasket)).toEqual([true, false]);
});

test('keeps the description of a free trial that costs nothing yet', () => {
  const pounds = (main: number) => ({ main, fractional: 0, negative: false });
  const trial = {
    ...cinema('P12M'),
    specialisations: ['FREE_TRIAL'],
    cost: { currency: 'GBP', recurring: { price: pounds(6), undiscountedPrice: null } },
    offerTimeline: [{ duration: 'P7D', endDate: null, price: pounds(0) }],
  } as unknown as CatalogueOption;
  const cost = { recurring: { price: pounds(0) } };
  const offers = [{ reference: 'MOV_COMP_FREE_TRIAL' }];
  expect(markBasket([trial], basketWith([{ ...cinema('P12M'), offers, cost }]))).toEqual([
    { ...trial, inBasket: true },
  ]);
});
