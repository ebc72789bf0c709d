import type { Reward } from 'core/gateway/schema';
import type { VipRewardsQuery } from 'core/operations/vipRewards.generated';
import { sections, UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';
import { isDefined } from 'helpers/values';
import * as groups from './rewardGroups';

/** Orvo rewards come from the operator itself, Stretch rewards from its partner programme. */
export const VipRewardType = { Stretch: 'Stretch', Orvo: 'Orvo' } as const;
export type VipRewardType = (typeof VipRewardType)[keyof typeof VipRewardType];

export type VipReward = Pick<Reward, 'heading' | 'image' | 'group'> & {
  subHeading?: string;
  journey: { url: string; label?: string };
  type: VipRewardType;
  analyticsSectionName: string;
  analyticsElement: string;
  /** The reward's position within its group, starting at 1. */
  analyticsPosition: number;
};

type Unnumbered = Omit<VipReward, 'analyticsPosition'>;

const kinds = [
  { sentAs: 'ORVO', type: VipRewardType.Orvo, section: sections.orvoReward },
  { sentAs: 'STRETCH', type: VipRewardType.Stretch, section: sections.stretchReward },
];

const groupSections: Partial<Record<string, string>> = {
  [groups.VIP_REWARDS_CONTEXT_ENTERTAINMENT_REWARDS]: sections.vipEntertainmentRewards,
  [groups.VIP_REWARDS_CONTEXT_EXPERIENCE_REWARDS]: sections.vipExperienceRewards,
  [groups.VIP_REWARDS_CONTEXT_HOMESCREEN_REWARDS]: sections.vipPersonalisedRewards,
  [groups.VIP_REWARDS_CONTEXT_PERSONALISED_REWARDS]: sections.vipPersonalisedRewards,
  [groups.VIP_REWARDS_CONTEXT_RECURRING_REWARDS]: sections.vipRecurringRewards,
  [groups.VIP_REWARDS_CONTEXT_ORVO_REWARDS]: sections.vipOrvoRewards,
  [groups.VIP_REWARDS_CONTEXT_VIP_HUB_REWARDS]: sections.vipHubRewards,
};

/** Returns undefined for a reward without a link, or of an unknown type. */
function transformToVipRewards(reward: Reward): Unnumbered | undefined {
  const { heading, subHeading, image, journey, group, analytics } = reward;
  const kind = kinds.find(({ sentAs }) => sentAs === reward.type);
  if (!kind || !isDefined(journey?.url)) return undefined;

  return {
    heading,
    subHeading: subHeading ?? undefined,
    image,
    journey: { url: journey.url, label: journey.label ?? undefined },
    type: kind.type,
    group,
    analyticsSectionName: `${groupSections[group] ?? group}-${kind.section}`,
    analyticsElement: analytics?.reference ?? UNTITLED_ANALYTICS_ELEMENT,
  };
}

function applyAnalyticsPositionNumbers(rewards: Unnumbered[]): VipReward[] {
  const counts = new Map<string, number>();
  return rewards.map((reward) => {
    const analyticsPosition = (counts.get(reward.group) ?? 0) + 1;
    counts.set(reward.group, analyticsPosition);
    return { ...reward, analyticsPosition };
  });
}

export const vipRewardsSelector = ({ vip }: VipRewardsQuery) =>
  applyAnalyticsPositionNumbers((vip?.rewards ?? []).map(transformToVipRewards).filter(isDefined));
