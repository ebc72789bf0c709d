import type { CatalogueOption } from './catalogueOptions';
import { describeOption } from './describeOption';

const pounds = (main: number) => ({ main, fractional: 0 });
const week = { duration: 'P7D', endDate: '2030-01-08', price: { ...pounds(0), negative: false } };
const year = { duration: 'P12M', endDate: '2031-01-08', price: { ...pounds(20), negative: false } };

test.each<[string, number, number, CatalogueOption['offerTimeline'], string]>([
  ['a discount', 20, 27, [year], '£27 £20 a month for 12 months'],
  ['the same price twice', 27, 27, [{ ...year, price: null }], ' £27 a month'],
  ['a discount after a free trial', 20, 27, [week, year], '£27 £20 a month for 12 months'],
  ['the price during a free trial', 0, 20, [week, year], '£20 £0 a month for 7 days'],
  ['an offer without a price', 20, 27, [{ ...year, price: null }], '£27 £20 a month for 12 months'],
])('describes the price of %s', (_, price, undiscountedPrice, offerTimeline, text) => {
  const recurring = { price: pounds(price), undiscountedPrice: pounds(undiscountedPrice) };
  const option = {
    cost: { currency: 'GBP', recurring, oneOff: null },
    offerTimeline,
  } as CatalogueOption;
  const shown = describeOption(option, { isRoiCustomer: false, testID: '' }).price;
  expect(`${shown.strikethroughPrice} ${shown.price} ${shown.suffix}`).toBe(text);
});
