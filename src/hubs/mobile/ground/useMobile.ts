import { type MobileQuery, useMobileQuery } from 'core/operations/mobile/mobile.generated';

/** One view of the one answer that the hub and its sheets share. */
export const useMobile = <Data>(select: (answer: MobileQuery) => Data, enabled = true) =>
  useMobileQuery(
    { isLatestBill: true },
    {
      select,
      enabled,
      retry: 1,
      // Half an answer is stored like a whole one, and would outlast the restart that we suggest.
      refetchOnMount: ({ state }) => (state.data?.mobile?.plans ? true : 'always'),
    },
  );
