import { useRemoteSetting } from 'config/remote';
import { type Portfolio, selectCustomer } from 'core/customer';
import { getLoadState } from 'core/loading/getLoadState';
import { useTrackedVIPStatus, vipPartiesSelector } from 'core/loyalty';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppDispatch, useAppSelector } from 'core/store';
import { selectUserConsents, setUser } from 'core/store/userSlice';
import { EN_IE } from 'helpers/locales';
import { useCallback, useEffect } from 'react';
import { prepareUserAnalyticsData, prepareUserData } from './prepareUserAnalyticsData';
import { useAnalytics } from './useAnalytics';

/** Loads the customer and their loyalty status. Reports both to analytics when both have loaded. */
export function useUpdateProfile({ userProducts }: { userProducts?: { portfolio: Portfolio } }) {
  const dispatch = useAppDispatch();
  const { updateUser, updateEdgeEventUserData } = useAnalytics();
  const { adobeAnalyticsConsent } = useAppSelector(selectUserConsents);
  const storedLocale = useAppSelector(({ user }) => user.locale);
  const areEventsOn = useRemoteSetting('FEATURE_FLAG_ENABLE_AEP_EDGE_EVENT');
  const profile = useUserProfileQuery({}, { select: selectCustomer });
  const status = useTrackedVIPStatus(vipPartiesSelector);
  const { data: customer, refetch: refetchProfile } = profile;
  const { data: vip, refetch: refetchStatus } = status;
  const portfolio = userProducts?.portfolio;

  useEffect(() => {
    if (!customer || !vip) return;
    if (adobeAnalyticsConsent && areEventsOn) {
      updateEdgeEventUserData(prepareUserData(customer, vip));
    }
    updateUser(prepareUserAnalyticsData(customer, portfolio, vip));
  }, [
    customer,
    portfolio,
    vip,
    adobeAnalyticsConsent,
    areEventsOn,
    updateUser,
    updateEdgeEventUserData,
  ]);

  useEffect(() => {
    if (customer?.locale === EN_IE && storedLocale !== EN_IE) dispatch(setUser({ locale: EN_IE }));
  }, [customer, storedLocale, dispatch]);

  const refetch = useCallback(
    () => Promise.all([refetchProfile(), refetchStatus()]),
    [refetchProfile, refetchStatus],
  );

  return {
    customer,
    isCustomerLoading: profile.isLoading,
    isUserProfileError: getLoadState(profile).isError,
    vip,
    isVipLoading: status.isLoading,
    refetch,
  };
}
