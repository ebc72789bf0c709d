import { useRemoteSetting } from 'config/remote';
import { useTrackedUserProducts } from 'core/customer/useTrackedUserProducts';
import { useAppSelector } from 'core/store';
import { selectUser, selectUserConsents } from 'core/store/userSlice';
import { useTileWidthForSnapInterval } from 'design/lists';
import { useHasActiveConversation } from 'engagement/chat/useHasActiveConversation';
import { useProductRecommendation } from 'shop/recommendation/useProductRecommendation';
import { useUpdateProfile } from 'telemetry/analytics/useUpdateProfile';
import { useLabsFeatures } from 'telemetry/labs/useLabsFeatures';
import { useUpdatesRail } from '../guidance/rail/useUpdatesRail';
import { useHomeHeroSlides } from '../hero/useHomeHeroSlides';
import { useOrderTrackingData } from '../orders/useOrderTrackingData';
import { useHomeScreenContent } from './useHomeScreenContent';
import { useHomeScreenData } from './useHomeScreenData';
import { useLoyaltyOnHome } from './useLoyaltyOnHome';

export type HomeSources = ReturnType<typeof useHomeSources>;

/** Loads everything that Home shows. All requests start at the same time. */
export function useHomeSources() {
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const { isUKCustomer } = useAppSelector(selectUser);
  const labsFeatures = useLabsFeatures();
  const products = useTrackedUserProducts();
  const profile = useUpdateProfile({ userProducts: products.data });
  const content = useHomeScreenContent({
    customer: profile.customer,
    userProducts: products.data,
    areProductsFetched: products.isFetched,
    adobeTargetConsent,
  });
  const data = useHomeScreenData();
  const updatesRail = useUpdatesRail(data.customerActions);
  const orderTracking = useOrderTrackingData(data.customerActions.data.customerGuidance);
  const { hasActiveConversation } = useHasActiveConversation();
  const homePageCarouselContent = useHomeHeroSlides(data.showHeroCarouselViaAdobeTarget);
  const recommendsInIreland = useRemoteSetting('FEATURE_FLAG_HOMESCREEN_RECOMMENDATION_ROI');
  const mayRecommend = isUKCustomer || recommendsInIreland;
  const recommendation = useProductRecommendation(mayRecommend);
  const tileWidth = useTileWidthForSnapInterval();
  const showRagTile = useRemoteSetting('DYNAMIC_SERVICE_CHECKER');
  const loyalty = useLoyaltyOnHome(data.vipStatus.data, profile.customer?.firstName);

  return {
    ...content,
    ...data,
    isUKCustomer,
    labsFeatures,
    products,
    profile,
    updatesRail,
    orderTracking,
    hasActiveConversation,
    homePageCarouselContent,
    recommendation,
    showsRecommendation: mayRecommend && recommendation.hasRecommendationData,
    tileWidth,
    loyalty,
    showRagTile,

    /** True while data is loading that Home cannot render without. */
    isCustomerLoading: profile.isCustomerLoading,
    /** True while other data is loading. Home waits for it, but only for a short time. */
    isRestLoading:
      products.isLoading ||
      data.isDataLoading ||
      content.isContentDataLoading ||
      updatesRail.isLoading ||
      homePageCarouselContent.isPageLoading,

    refetchScreen() {
      profile.refetch();
      products.refetch();
      data.refetchData();
      content.refetchAllContentData();
      homePageCarouselContent.refetch();
    },
  };
}
