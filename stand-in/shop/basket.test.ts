import { createPersonas } from '../personas';
import { inDays } from '../personas/dates';
import type { Persona } from '../personas/persona';
import { addToBasket, placeOrder, readBasket } from './basket';
import { findLastDay } from './cancellation';
import { listCatalogue } from './catalogue';
import { findHolding } from './offers';

const find = (id: string) => createPersonas().find(id) as Persona;
const terms = (customer: Persona) => readBasket(customer).map(({ months }) => months);

afterEach(() => jest.useRealTimers());

test('a different option replaces the first, but the same option is added again', () => {
  const amara = find('amara');
  for (const length of ['P12M', 'P24M', 'P24M']) addToBasket(amara, 'MOV_COMP', length);
  expect(terms(amara)).toEqual([24, 24]);
  expect(addToBasket(amara, 'MOV_COMP', 'P5M')).toBe(false);
  expect(addToBasket(amara, 'SP_COMP_ALL')).toBe(false);
  expect(addToBasket(amara, 'ZELT_MOV_COMP', 'P12M')).toBe(false);
});

test('the basket expires with the sales session', () => {
  jest.useFakeTimers();
  const amara = find('amara');
  addToBasket(amara, 'MOV_COMP');
  jest.advanceTimersByTime(31 * 60 * 1000);
  expect(terms(amara)).toEqual([]);
});

test('an order can be placed once, replaces older products, and is then no longer on sale', () => {
  const rhys = find('rhys');
  addToBasket(rhys, 'ZELT_TV_ORVO_SOVREL', 'P18M');
  expect([placeOrder(rhys), placeOrder(rhys)]).toEqual([true, false]);

  const held = rhys.me.portfolio?.products?.map(({ reference }) => reference);
  expect(held?.filter((code) => /SOVREL|ENTRY/.test(code ?? ''))).toEqual(['ZELT_TV_ORVO_SOVREL']);
  const sold = listCatalogue(rhys, { catalogueName: 'vendra-sellable' });
  expect(sold.map(({ reference }) => reference)).not.toContain('ZELT_TV_ORVO_SOVREL');
});

test('a cancelled product runs for another month, or until its minimum term ends', () => {
  const amara = find('amara');
  addToBasket(amara, 'MOV_COMP', 'P12M');
  placeOrder(amara);
  const [sports, cinema] = ['SP_COMP_ALL', 'MOV_COMP'].map((code) => findHolding(amara, code));
  expect([sports, cinema].map((product) => product && findLastDay(product))).toEqual([
    inDays(31),
    inDays(365),
  ]);
});
