import type { MutationClaimLoyaltyRewardArgs } from 'core/gateway/schema';
import { GraphQLError } from 'graphql';
import { mayClaim } from '../loyalty/membership';
import type { Call } from './call';

/** A reward that can no longer be claimed. */
export const soldOutReward = 'SOLD_OUT';

export const rewardClaims = {
  Mutation: {
    claimLoyaltyReward(_: unknown, { rewardCode }: MutationClaimLoyaltyRewardArgs, call: Call) {
      const { claimedRewards, loyalty } = call.persona;
      if (!mayClaim(loyalty)) throw new GraphQLError('This customer may not claim rewards');
      if (rewardCode === soldOutReward)
        throw new GraphQLError('This reward is no longer available');
      // Customers press again if the response is lost. The repeated claim must succeed too.
      claimedRewards.add(rewardCode);
      return { rewardCode };
    },
  },
};
