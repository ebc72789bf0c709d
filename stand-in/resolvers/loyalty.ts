import type {
  LoyaltyUpdate,
  MutationUpdateCustomerLoyaltyArgs,
  Reward,
  VipRewardsArgs,
} from 'core/gateway/schema';
import { GraphQLError } from 'graphql';
import { link } from '../content/editor/link';
import { describeMembership } from '../loyalty/membership';
import { rewards, toRewardCode } from '../loyalty/rewards';
import type { Persona } from '../personas/persona';
import { pictures } from '../pictures';
import type { Call } from './call';

const listGroup = (group: string, { claimedRewards }: Persona) =>
  rewards
    .filter(({ groups }) => groups.includes(group))
    .filter(({ reference, isOneOff }) => !(isOneOff && claimedRewards.has(toRewardCode(reference))))
    .map(
      ({ reference, heading, subHeading, label, picture, isStretch, inApp }): Reward => ({
        heading,
        subHeading,
        group,
        type: isStretch ? 'STRETCH' : 'ORVO',
        image: { url: pictures[picture].path },
        journey: {
          url: link.site(inApp ? `/app/vip?${inApp}` : `/vip/rewards/${reference}`),
          label,
        },
        analytics: { reference },
      }),
    );

/**
 * Throws if `eTag` is out of date. Returns `success: false` if the customer is not allowed to join.
 */
function updateCustomerLoyalty(
  _: unknown,
  { eTag, status }: MutationUpdateCustomerLoyaltyArgs,
  { persona: { loyalty } }: Call,
): LoyaltyUpdate {
  if (!loyalty) throw new GraphQLError('The programme has no record of this customer');
  if (eTag !== describeMembership(loyalty).eTag) throw new GraphQLError('The record has changed');

  const success = !loyalty.barredBy;
  if (success) loyalty.hasJoined = status;
  const record = describeMembership(loyalty);
  return {
    success,
    eTag: record.eTag,
    status: record.registered?.status,
    changedDate: record.registered?.changedDate,
  };
}

export const loyalty = {
  Query: { vip: () => ({}) },
  Mutation: { updateCustomerLoyalty },
  Customer: {
    parties: (_: unknown, __: unknown, { persona: { loyalty } }: Call) =>
      loyalty ? [{ customerLoyalty: describeMembership(loyalty) }] : [],
  },
  Vip: {
    rewards: (_: unknown, { context }: VipRewardsArgs, { persona }: Call) =>
      persona.loyalty?.hasJoined
        ? context?.split(',').flatMap((group) => listGroup(group, persona))
        : [],
  },
};
