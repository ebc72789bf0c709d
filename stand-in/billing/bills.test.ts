import { createPersonas } from '../personas';
import type { Persona } from '../personas/persona';
import { addToBasket, placeOrder } from '../shop/basket';
import { listCharges } from './bills';

const find = (id: string) => createPersonas().find(id) as Persona;

test('an order leaves the bill that has been issued unchanged', () => {
  const rhys = find('rhys');
  const issued = listCharges(rhys);
  expect(issued).toHaveLength(3);
  // Replaces one of the products on the bill.
  addToBasket(rhys, 'ZELT_TV_ORVO_SOVREL', 'P18M');
  expect(placeOrder(rhys)).toBe(true);
  expect(listCharges(rhys)).toEqual(issued);
});

test('customers have no bill until their service has started', () => {
  expect(['owen', 'euan', 'sana'].flatMap((id) => listCharges(find(id)))).toEqual([]);
});
