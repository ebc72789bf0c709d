export { PartiesCollection } from './PartiesCollection';
export * from './rewardGroups';
export * from './statusSelectors';
export * from './tiers';
export { useTrackedVIPStatus } from './useTrackedVIPStatus';
export { useVipRewards } from './useVipRewards';
export { type VipReward, VipRewardType, vipRewardsSelector } from './vipRewardsSelector';
