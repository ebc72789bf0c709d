import type { Customer } from 'core/gateway/schema';

type Holder = { me: Customer };

/** True if the customer has a product whose code contains this string. */
export const holds = ({ me }: Holder, code: string) =>
  !!me.portfolio?.products?.some(({ reference }) => reference?.includes(code));

/** Returns the speed of the customer's line in megabits per second, or 0 without a line. */
export const getLineSpeed = ({ me }: Holder) =>
  Math.max(
    0,
    ...(me.portfolio?.products ?? []).map(
      (product) => (product?.lineSpeeds?.advertisedDownloadSpeed ?? 0) / 1000,
    ),
  );

/** True if the shop sells a faster line than the customer has. */
export const canGetFaster = (customer: Holder) => getLineSpeed(customer) < 900;
