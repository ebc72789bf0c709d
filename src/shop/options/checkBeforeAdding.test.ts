import type { BasketResponse } from '../basket/readBasket';
import type { CatalogueOption } from './catalogueOptions';
import { checkBeforeAdding } from './checkBeforeAdding';

const option = (duration: string, price: number, owned = false) =>
  ({
    reference: 'SP',
    owned,
    contract: { duration },
    cost: { recurring: { price: { main: price } } },
  }) as CatalogueOption;

const basket = (...references: string[]) => {
  const items = references.map((reference) => ({ reference, contract: { duration: 'P12M' } }));
  return { sales: { basket: { monthlyItems: { items } } } } as BasketResponse;
};

const change = {
  basketAction: 'add',
  modifications: [{ reference: 'SP', contractLength: 'P12M' }],
} as const;

const year = option('P12M', 22);
const lost = () => Promise.reject(new Error('Network Error'));
const error = 'Something went wrong. Please try again.';

test.each([
  ['nothing has changed', async () => [year], async () => basket('UHD'), 'added'],
  ['the catalogue is lost', lost, async () => basket(), error],
  ['the basket is lost', async () => [year], lost, error],
  ['it is in the basket already', async () => [year], async () => basket('SP'), error],
  ['it has been bought', async () => [option('P12M', 22, true)], async () => basket(), error],
  [
    'it has a new price',
    async () => [option('P12M', 25)],
    async () => basket(),
    /price has just changed/,
  ],
  ['its offer has ended', async () => [option('P24M', 22)], async () => basket(), /has just ended/],
])('checks an option before it is added: %s', async (_, fetchCatalogue, fetchBasket, result) => {
  const current = { catalogue: fetchCatalogue(), basket: fetchBasket() };
  const added = checkBeforeAdding(change, [year], current).then(() => 'added');
  expect(await added.catch(({ message }) => message)).toMatch(result);
});
