import { useToday } from 'core/loading/useToday';
import { countDaysUntil } from './calendarDay';
import { selectStashBank } from './selectMobile';
import { useMobile } from './useMobile';

/** Returns how much data the customer has saved, and the days until their allowances refresh. */
export function useStashBank(enabled = true) {
  const { data, isPending, isError, refetch } = useMobile(selectStashBank, enabled);
  const today = useToday();
  return {
    dataRemaining: data?.currentBalance ?? '',
    daysUntilRefresh: countDaysUntil(data?.startOfNextBill, today),
    isPending,
    isError,
    refetchStashpotData: refetch,
  };
}
