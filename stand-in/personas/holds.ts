import type { Persona } from './persona';

/** Whether the customer has a product whose code contains this one. */
export const holds = ({ me }: Persona, code: string) =>
  !!me.portfolio?.products?.some(({ reference }) => reference?.includes(code));

/** The speed of the customer's line in megabits per second, or 0 without one. */
export const getLineSpeed = ({ me }: Persona) =>
  Math.max(
    0,
    ...(me.portfolio?.products ?? []).map(
      (product) => (product?.lineSpeeds?.advertisedDownloadSpeed ?? 0) / 1000,
    ),
  );

/** Whether a line from the shop would be faster than the customer's own. */
export const canGetFaster = (customer: Persona) => getLineSpeed(customer) < 900;
