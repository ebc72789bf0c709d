import { countDaysUntil } from './calendarDay';
import { selectStashBank } from './selectMobile';
import { useMobile } from './useMobile';

/** What the customer has saved, and how long it is until their allowances refresh. */
export function useStashBank(enabled = true) {
  const { data, isPending, isError, refetch } = useMobile(selectStashBank, enabled);
  return {
    dataRemaining: data?.currentBalance ?? '',
    daysUntilRefresh: countDaysUntil(data?.startOfNextBill),
    isPending,
    isError,
    refetchStashpotData: refetch,
  };
}
