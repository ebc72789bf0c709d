import { useLatestBill } from 'account/bills/useLatestBill';
import { useRemoteSetting } from 'config/remote';
import { useHeroData } from 'content/hero';
import { selectUserProfile } from 'core/customer';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useFirstLoad } from 'core/loading/useFirstLoad';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { ProductsCollection } from 'core/products';
import { useAppSelector } from 'core/store';
import { selectUser, selectUserConsents } from 'core/store/userSlice';
import { useCallback } from 'react';
import { useMarketingOffers } from 'shop/offers/marketing/useMarketingOffers';
import { useProductRecommendation } from 'shop/recommendation/useProductRecommendation';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { useCorvContext } from '../network/provider';
import { usePackageQueries } from '../package/usePackageQueries';

/** The personalisation response for customers who have a hub to set up. */
const INVITED_TO_SET_UP = 'orvo-broadband-hub-onboarding';

/** Loads all data of the Broadband tab. */
export function useBroadbandSources() {
  const { isCorvaneCustomer, showFeatureOnboarding } = useCorvane();
  const { hub, corvQuery } = useCorvContext();
  const { isUKCustomer } = useAppSelector(selectUser);
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const { getIndividualTargetContent } = useTarget();

  const profile = useUserProfileQuery({}, { select: selectUserProfile });
  const bills = useLatestBill();
  // Prefetches the package, because a package tile that appears late would push the bill down. The
  // tab does not wait for the response.
  usePackageQueries();
  const hero = useHeroData({ location: 'broadbandScreen', adobeTargetConsent });
  const offers = useMarketingOffers(adobeTargetLocations.broadbandOffers);
  const recommendsInIreland = useRemoteSetting(
    'FEATURE_FLAG_BROADBAND_EXISTING_RECOMMENDATION_ROI',
  );
  const mayRecommend = isUKCustomer || recommendsInIreland;
  const recommendation = useProductRecommendation(mayRecommend);

  const isLoading = useFirstLoad({
    isLoading: profile.isPending,
    isRestLoading: corvQuery.isLoading || bills.isPending || offers.isLoading || hero.isLoading,
    isError: false,
  });

  // Undefined while it is unknown which hub the customer has.
  const products = profile.data?.portfolio?.products;
  const hasHubToSetUp =
    getIndividualTargetContent(adobeTargetLocations.hubOnboardingEntry) === INVITED_TO_SET_UP &&
    products !== undefined &&
    !new ProductsCollection(products).hasActiveZtr40;

  const refetchAccount = useCallback(() => {
    profile.refetch();
    bills.refetch();
  }, [profile.refetch, bills.refetch]);

  return {
    isCorvaneCustomer,
    showFeatureOnboarding,
    // The hub stays cached when the home Wi-Fi is switched off.
    prioritisedDevice: corvQuery.isEnabled ? hub?.prioritisedDevice : undefined,
    profile: profile.data,
    bills: bills.data,
    hero,
    offers,
    recommendation,
    refetchAccount,
    hasHubToSetUp,
    hasRecommendation: mayRecommend && recommendation.hasRecommendationData,
    hasOffers: adobeTargetConsent && offers.content.length > 0,
    isLoading,
  };
}

export type BroadbandSources = ReturnType<typeof useBroadbandSources>;
