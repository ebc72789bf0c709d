import { useQueryClient } from '@tanstack/react-query';
import { useLoyaltyClaimRewardMutation } from 'core/operations/loyaltyClaimReward.generated';
import { useDynamicLinks } from 'web/links/useDynamicLinks';
import type { DynamicAction } from './dynamicAction';

/** Claims a loyalty reward, one at a time, and opens the article that says it has worked. */
export function useClaimReward() {
  const queryClient = useQueryClient();
  const { openArticle } = useDynamicLinks();
  const { mutate } = useLoyaltyClaimRewardMutation();

  return ({ rewardCode, successArticleId }: DynamicAction['data']['additionalData'] = {}) => {
    const mutationKey = useLoyaltyClaimRewardMutation.getKey();
    if (!rewardCode || queryClient.isMutating({ mutationKey })) return;
    mutate(
      { rewardCode },
      {
        // The gateway answers a refusal with a success status too, but without the code.
        onSuccess(answer) {
          if (answer?.claimLoyaltyReward?.rewardCode && successArticleId) {
            openArticle(successArticleId);
          }
        },
      },
    );
  };
}
