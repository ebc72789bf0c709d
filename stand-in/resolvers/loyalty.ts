import type { Reward, VipRewardsArgs } from 'core/gateway/schema';
import { describeMembership } from '../loyalty/membership';
import { rewards } from '../loyalty/rewards';
import { pictures } from '../pictures';
import type { Call } from '../services/gateway';

const listGroup = (group: string) =>
  rewards
    .filter(({ groups }) => groups.includes(group))
    .map(
      ({ reference, heading, subHeading, label, picture, isStretch }): Reward => ({
        heading,
        subHeading,
        group,
        type: isStretch ? 'STRETCH' : 'ORVO',
        image: { url: pictures[picture].path },
        journey: { url: `/vip/rewards/${reference}`, label },
        analytics: { reference },
      }),
    );

export const loyalty = {
  Query: { vip: () => ({}) },
  Customer: {
    parties: (_: unknown, __: unknown, { persona: { loyalty } }: Call) =>
      loyalty ? [{ customerLoyalty: describeMembership(loyalty) }] : [],
  },
  Vip: {
    rewards: (_: unknown, { context }: VipRewardsArgs, { persona }: Call) =>
      persona.loyalty?.hasJoined ? context?.split(',').flatMap(listGroup) : [],
  },
};
