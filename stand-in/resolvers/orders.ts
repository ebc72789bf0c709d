import type { Call } from './call';

export const orders = {
  Customer: { orders: (_: unknown, __: unknown, { persona }: Call) => persona.orders },
};
