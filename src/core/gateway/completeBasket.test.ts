import { FetchBasketDocument } from 'core/operations/basket.generated';
import { completeBasket } from './completeBasket';

const items = ['sales', 'basket', 'monthlyItems', 'items'];
const oneOffItems = ['sales', 'basket', 'oneOffItems'];
const NOT_FOUND = { extensions: { code: 'NOT_FOUND' } };

test.each<[string, object | null, object[], boolean | undefined]>([
  ['the list of errors is empty', { monthlyItems: null }, [], false],
  ['the one-off items failed', { monthlyItems: { items: [] } }, [{ path: oneOffItems }], false],
  [
    'a price failed',
    { monthlyItems: { items: [{ reference: 'MOV_COMP', contract: null, cost: null }] } },
    [{ path: [...items, 0, 'cost'] }],
    false,
  ],
  [
    'a price failed, and the item with it',
    { monthlyItems: { items: [null] } },
    [{ path: [...items, 0, 'cost', 'recurring'] }],
    undefined,
  ],
  ['there is no basket yet', null, [{ path: ['sales', 'basket'], ...NOT_FOUND }], false],
  [
    'a contract failed',
    { monthlyItems: { items: [{ reference: 'MOV_COMP', contract: null }] } },
    [{ path: [...items, 0, 'contract'] }, { path: oneOffItems }],
    true,
  ],
  [
    'the error has the path of another service',
    { monthlyItems: null },
    [{ path: ['_entities', 0, 'summary'] }],
    true,
  ],
  ['an item failed', { monthlyItems: { items: [null] } }, [{ path: [...items, 0] }], undefined],
  [
    'a product was not found',
    { monthlyItems: { items: null } },
    [{ path: items, ...NOT_FOUND }],
    undefined,
  ],
  ['what was not found is unknown', null, [NOT_FOUND], undefined],
  // A field that cannot be null passes its error on to the object that contains it.
  ['a one-off item failed, and the basket with it', null, [{ path: oneOffItems }], undefined],
])('whether an error may have hidden a monthly item if %s', (_, basket, errors, isPartial) => {
  const data = completeBasket(FetchBasketDocument, { sales: { basket } }, errors);
  expect(data?.isPartial).toBe(isPartial);
});
