import { vip } from 'config/copy/vip';
import type { VipReward } from 'core/loyalty';
import type { PromoItem } from 'design/promo';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import { getTierGradient } from '../shared/tierGradient';

export type RewardList = {
  items?: readonly VipReward[];
  /** The name of the tier whose colours underline the cards, in title case. */
  gradientTier?: string;
  testID: string;
};

/** Returns the rewards as cards. A press on a card opens the reward in the app. */
export function useVipRewardItemsAsPromoCarouselItems({
  items = [],
  gradientTier,
  testID,
}: RewardList): PromoItem[] {
  const handleURL = useKOVAURLHandler();

  return items.map((reward) => ({
    title: reward.heading ?? undefined,
    subtitle: reward.subHeading,
    imageSrc: reward.image?.url ?? '',
    gradient: getTierGradient(gradientTier),
    analyticsSectionName: reward.analyticsSectionName,
    analyticsElement: reward.analyticsElement,
    analyticsPosition: reward.analyticsPosition,
    onPress: () =>
      handleURL({
        id: 'zuviz3.vip.personalisedRewards',
        type: ValidAppActions.OPEN_IN_APP,
        heading: vip.title,
        url: reward.journey.url,
        testID,
      }),
  }));
}
