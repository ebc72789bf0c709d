import { vip } from 'config/copy/vip';
import * as loyalty from 'core/loyalty';
import type { ComponentType } from 'react';
import { VipRecurringRewardsCarousel } from '../rewards/giftCards/VipRecurringRewardsCarousel';
import type { RewardList } from '../rewards/useVipRewardItemsAsPromoCarouselItems';
import { VipHubRewards } from '../rewards/VipHubRewards';
import { VipRewardsCarousel } from '../rewards/VipRewardsCarousel';

type RewardRow = {
  group: string;
  header: string;
  testID: string;
  /** Renders nothing for an empty list. */
  Rewards: ComponentType<RewardList & { header: string }>;
};

/** The rows of the hub below the hero, in display order. */
export const rewardRows: readonly RewardRow[] = [
  {
    group: loyalty.VIP_REWARDS_CONTEXT_RECURRING_REWARDS,
    header: vip.recurringRewardsCarouselHeader,
    testID: 'recurring-rewards-carousel',
    Rewards: VipRecurringRewardsCarousel,
  },
  {
    group: loyalty.VIP_REWARDS_CONTEXT_PERSONALISED_REWARDS,
    header: vip.personalisedRewardsCarouselHeader,
    testID: 'personalised-rewards-carousel',
    Rewards: VipRewardsCarousel,
  },
  {
    group: loyalty.VIP_REWARDS_CONTEXT_VIP_HUB_REWARDS,
    header: vip.everydaySavingsRewardsPromoCardHeader,
    testID: 'vip-hub-rewards',
    Rewards: VipHubRewards,
  },
  {
    group: loyalty.VIP_REWARDS_CONTEXT_EXPERIENCE_REWARDS,
    header: vip.experienceRewardsCarouselHeader,
    testID: 'experience-rewards-carousel',
    Rewards: VipRewardsCarousel,
  },
  {
    group: loyalty.VIP_REWARDS_CONTEXT_ENTERTAINMENT_REWARDS,
    header: vip.entertainmentRewardsCarouselHeader,
    testID: 'entertainment-rewards-carousel',
    Rewards: VipRewardsCarousel,
  },
  {
    group: loyalty.VIP_REWARDS_CONTEXT_ORVO_REWARDS,
    header: vip.orvoRewardsCarouselHeader,
    testID: 'orvo-rewards-carousel',
    Rewards: VipRewardsCarousel,
  },
];
