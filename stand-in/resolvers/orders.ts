import { listOpenOrders } from '../orders/openOrders';
import type { Call } from './call';

export const orders = {
  Customer: { orders: (_: unknown, __: unknown, { persona }: Call) => listOpenOrders(persona) },
};
