import { useNotification } from 'content/notifications/useNotification';
import { vipPartiesSelector } from 'core/loyalty';
import { useVipStatusQuery } from 'core/operations/vipStatus.generated';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { useKovaV2ContentStackVIPReward } from '../rewards/useKovaV2ContentStackVIPReward';

/**
 * Returns the content for the gift that personalisation has selected, if the gift exists and the
 * customer may claim it.
 */
export function useWelcomeGift() {
  const id = useTarget().getIndividualTargetContent(adobeTargetLocations.vip) ?? '';
  const { data: parties, isLoading } = useVipStatusQuery({}, { select: vipPartiesSelector });

  const isPicked = id !== '';
  const reward = useKovaV2ContentStackVIPReward(id, { enabled: isPicked });
  const isWritten = isPicked && !!reward.data?.length;
  const notifications = useNotification([id], { enabled: isWritten });

  const mayClaim = parties?.first?.customerLoyalty.isRedeemEligible;
  return {
    data: isWritten && mayClaim ? notifications.data?.[0] : undefined,
    isLoading,
    refetch() {
      // Checks the conditions again, because `refetch` also runs a disabled query.
      if (isPicked) reward.refetch();
      if (isWritten) notifications.refetch();
    },
  };
}
