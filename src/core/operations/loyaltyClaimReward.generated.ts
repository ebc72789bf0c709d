/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import { useMutation, UseMutationOptions } from 'core/gateway/cache/useQuery';
import { useGatewayRequest } from 'core/gateway/request';
export type LoyaltyClaimRewardMutationVariables = Exact<{
  rewardCode: string;
}>;


export type LoyaltyClaimRewardMutation = { claimLoyaltyReward: { rewardCode: string | null } | null };



export const LoyaltyClaimRewardDocument = `
    mutation loyaltyClaimReward($rewardCode: String!) {
  claimLoyaltyReward(rewardCode: $rewardCode) {
    rewardCode
  }
}
    `;

export const useLoyaltyClaimRewardMutation = <
      TError = unknown,
      TContext = unknown
    >(options?: UseMutationOptions<LoyaltyClaimRewardMutation, TError, LoyaltyClaimRewardMutationVariables, TContext>) => {
    
    return useMutation<LoyaltyClaimRewardMutation, TError, LoyaltyClaimRewardMutationVariables, TContext>(
      {
    mutationKey: ['loyaltyClaimReward'],
    mutationFn: useGatewayRequest<LoyaltyClaimRewardMutation, LoyaltyClaimRewardMutationVariables>(LoyaltyClaimRewardDocument),
    ...options
  }
    )};

useLoyaltyClaimRewardMutation.getKey = () => ['loyaltyClaimReward'];
