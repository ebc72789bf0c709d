import { selectUserProfile } from 'core/customer/selectors';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useCallback } from 'react';
import { selectMobile } from '../ground/selectMobile';
import { useMobile } from '../ground/useMobile';
import { useStashBank } from '../ground/useStashBank';

export const useProfile = () => useUserProfileQuery({}, { select: selectUserProfile, retry: 1 });

/** What the gateway knows of the customer's mobile. The Stashpot comes with the same answer. */
export function useMobileScreenData() {
  const { data: portfolioData, refetch: refetchProfile } = useProfile();
  const { data: mobileData, isPending, isFetched, refetch } = useMobile(selectMobile);
  const stashpot = useStashBank();

  const refetchMobileData = useCallback(() => void refetch(), [refetch]);
  const refetchScreenData = useCallback(() => {
    refetch();
    refetchProfile();
  }, [refetch, refetchProfile]);

  return {
    // A query that has failed is pending again while it is tried anew; the hub stays.
    isLoading: isPending && !isFetched,
    mobileData,
    portfolioData,
    stashpotDataRemaining: stashpot.dataRemaining,
    stashpotDaysUntilRefresh: stashpot.daysUntilRefresh,
    refetchMobileData,
    refetchScreenData,
  };
}

export type MobileScreenData = ReturnType<typeof useMobileScreenData>;
