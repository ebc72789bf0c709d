import type { BasketResponse } from '../basket/readBasket';
import type { CatalogueOption } from './catalogueOptions';
import { checkBeforeAdding, loadOptions } from './loadOptions';

const option = (price: number, inBasket = false) =>
  ({
    reference: 'SP',
    inBasket,
    cost: { recurring: { price: { main: price } } },
  }) as CatalogueOption;

const basket = (...references: string[]) => {
  const items = references.map((reference) => ({ reference, action: 'PROVIDE' }));
  return { sales: { basket: { monthlyItems: { items } } } } as BasketResponse;
};

const change = {
  basketAction: 'add',
  modifications: [{ reference: 'SP', action: 'PROVIDE', contractLength: null }],
} as const;

const slow = <Data>(data: Data) =>
  new Promise<Data>((resolve) => setTimeout(() => resolve(data), 20));
const lost = () => Promise.reject(new Error('Network Error'));

const error = 'Something went wrong. Please try again.';
const newPrice = 'The price has just changed. Take a look before you add it.';

test.each([
  ['both respond', async () => [option(22)], async () => basket(), option(22), 'added'],
  ['the catalogue fails', lost, async () => basket(), option(22), error],
  [
    'the catalogue fails and the basket has the product',
    lost,
    async () => basket('SP'),
    option(22, true),
    error,
  ],
  ['the catalogue is slow', () => slow([option(22)]), async () => basket(), option(22), 'added'],
  [
    'a slow catalogue has a new price',
    () => slow([option(25)]),
    async () => basket(),
    option(22),
    newPrice,
  ],
  ['the basket is lost', async () => [option(22)], lost, option(22), 'added'],
  [
    'the basket is slow',
    async () => [option(22, true)],
    () => slow(basket()),
    option(22, true),
    error,
  ],
  ['the device is offline', lost, async () => undefined, undefined, error],
])(
  'loads the options and checks an addition if %s',
  async (_, fetchCatalogue, fetchBasket, first, result) => {
    const shown = [option(22)];
    const startJourney = async () => {};
    const loading = loadOptions(shown, { startJourney, fetchCatalogue, fetchBasket });
    const added = checkBeforeAdding(change, shown, loading).then(() => 'added');

    expect(await loading.first).toEqual(first && [first]);
    expect(await added.catch(({ message }) => message)).toBe(result);
  },
);
