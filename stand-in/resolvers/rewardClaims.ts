import type { MutationClaimLoyaltyRewardArgs } from 'core/gateway/schema';
import { GraphQLError } from 'graphql';
import { mayClaim } from '../loyalty/membership';
import type { Call } from '../services/gateway';

/** The reward that nobody can claim any more. */
export const soldOutReward = 'SOLD_OUT';

export const rewardClaims = {
  Mutation: {
    claimLoyaltyReward(_: unknown, { rewardCode }: MutationClaimLoyaltyRewardArgs, call: Call) {
      const { claimedRewards, loyalty } = call.persona;
      if (!mayClaim(loyalty)) throw new GraphQLError('This customer may not claim rewards');
      if (rewardCode === soldOutReward) throw new GraphQLError('This reward has run out');
      // Who claims it again may not have heard the first answer, and gets the same.
      claimedRewards.add(rewardCode);
      return { rewardCode };
    },
  },
};
