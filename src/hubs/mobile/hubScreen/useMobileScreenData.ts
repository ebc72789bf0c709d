import { selectUserProfile } from 'core/customer/selectors';
import { limitRetries } from 'core/gateway/failures';
import { getLoadState } from 'core/loading/getLoadState';
import { useFirstLoad } from 'core/loading/useFirstLoad';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useCallback } from 'react';
import { selectMobile } from '../shared/selectMobile';
import { useMobile } from '../shared/useMobile';
import { useStashBank } from '../shared/useStashBank';

export const useProfile = () =>
  useUserProfileQuery({}, { select: selectUserProfile, retry: limitRetries(1) });

/** Loads the customer's mobile products from the gateway. The Stashpot is in the same response. */
export function useMobileScreenData() {
  const { data: portfolioData, refetch: refetchProfile } = useProfile();
  const query = useMobile(selectMobile);
  const { data: mobileData, refetch } = query;
  const stashpot = useStashBank();

  const refetchMobileData = useCallback(() => void refetch(), [refetch]);
  const refetchScreenData = useCallback(() => {
    refetch();
    refetchProfile();
  }, [refetch, refetchProfile]);

  const { isFirstLoad: areSimsLoading } = getLoadState(query);
  const isLoading = useFirstLoad({
    isLoading: false,
    isRestLoading: areSimsLoading,
    isError: false,
  });

  return {
    isLoading,
    areSimsLoading,
    mobileData,
    portfolioData,
    stashpotDataRemaining: stashpot.dataRemaining,
    stashpotDaysUntilRefresh: stashpot.daysUntilRefresh,
    refetchMobileData,
    refetchScreenData,
  };
}

export type MobileScreenData = ReturnType<typeof useMobileScreenData>;
