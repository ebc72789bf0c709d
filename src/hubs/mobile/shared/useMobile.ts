import { type MobileQuery, useMobileQuery } from 'core/operations/mobile/mobile.generated';
import { refetchPartialResponse } from './partialResponses';

/** Selects data from the `Mobile` query, whose cached response the hub and its sheets share. */
export const useMobile = <Data>(select: (response: MobileQuery) => Data, enabled = true) =>
  useMobileQuery(
    { isLatestBill: true },
    {
      select,
      enabled,
      retry: 1,
      refetchOnMount: refetchPartialResponse,
    },
  );
