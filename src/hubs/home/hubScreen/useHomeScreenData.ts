import { useRefetchHomeData } from 'core/home/useRefetchHomeData';
import { HOME_HUB_REWARD_GROUPS, useVipRewards, vipPartySelector } from 'core/loyalty';
import { useVipStatusQuery } from 'core/operations/vipStatus.generated';
import { isTrue } from 'helpers/values';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { useCustomerGuidanceAndActions } from '../guidance/useCustomerGuidanceAndActions';
import { useCustomerNewProducts } from '../newProducts/useCustomerNewProducts';

/** Loads the customer's data that Home shows. */
export function useHomeScreenData() {
  const customerActions = useCustomerGuidanceAndActions();
  const customerProducts = useCustomerNewProducts();
  const { data: tenure, isLoading } = useVipStatusQuery({}, { select: vipPartySelector });
  const vipStatus = { data: tenure, isLoading, isVip: Boolean(tenure?.tier?.name) };
  const target = useTarget();
  const vipRewards = useVipRewards({ rewardGroups: HOME_HUB_REWARD_GROUPS });

  return {
    customerActions,
    customerProducts,
    vipStatus,
    vipRewards,
    showHeroCarouselViaAdobeTarget: isTrue(
      target.getIndividualTargetData(adobeTargetLocations.showHeroCarousel)?.content,
    ),
    isDataLoading: [customerActions, vipStatus, vipRewards, target].some(
      (source) => source.isLoading,
    ),
    refetchData: useRefetchHomeData(),
  };
}
