import { limitRetries } from 'core/gateway/failures';
import { type MobileQuery, useMobileQuery } from 'core/operations/mobile/mobile.generated';

/** Selects data from the `Mobile` query, whose cached response the hub and its sheets share. */
export const useMobile = <Data>(select: (response: MobileQuery) => Data, enabled = true) =>
  useMobileQuery(
    { isLatestBill: true },
    {
      select,
      enabled,
      retry: limitRetries(1),
    },
  );
