import { useDynamicLinks } from 'webPages/links/useDynamicLinks';
import {
  NavigationRouteContext,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { refetchForAll } from 'core/loading/refetchForAll';
import {
  type LoyaltyClaimRewardMutation,
  useLoyaltyClaimRewardMutation,
} from 'core/operations/loyaltyClaimReward.generated';
import { rememberSignIn } from 'core/session/signInNumber';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { use } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import type { DynamicAction } from './dynamicAction';

const mutationKey = useLoyaltyClaimRewardMutation.getKey();

/** If the gateway refuses a claim, the response still has a success status, but no reward code. */
const isClaimed = (response?: LoyaltyClaimRewardMutation) =>
  !!response?.claimLoyaltyReward?.rewardCode;

/**
 * Claims loyalty rewards, one at a time. The article that confirms the claim replaces the reward in
 * the back stack, so that the customer cannot go back and claim it again.
 */
export function useClaimReward() {
  const queryClient = useQueryClient();
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const route = use(NavigationRouteContext);
  const { openArticle } = useDynamicLinks();
  const { refreshTargetData } = useTarget();
  const { mutateAsync } = useLoyaltyClaimRewardMutation({
    networkMode: 'always',
    onSettled() {
      // Also refetch after an error, because the claim may have succeeded and only the response was
      // lost.
      refetchForAll(queryClient, 'VipRewards');
      // The reward may have been the welcome gift that the home screen advertises.
      refreshTargetData([adobeTargetLocations.vip]);
    },
  });

  function closeReward() {
    const { routes, index } = navigation.getState();
    const position = routes.findIndex(({ key }) => key === route?.key);
    if (position < 0) return;
    // Close screens above the reward first, such as its terms and conditions.
    if (index > position) navigation.pop(index - position);
    if (navigation.canGoBack()) navigation.goBack();
  }

  async function claimReward({
    rewardCode,
    successArticleId,
  }: DynamicAction['data']['additionalData'] = {}) {
    if (!rewardCode || queryClient.isMutating({ mutationKey })) return;
    const isSameSignIn = rememberSignIn();
    const response = await mutateAsync(
      { rewardCode },
      {
        // React Query skips this callback if the customer has already left the reward. The code
        // after `mutateAsync` always runs.
        onSuccess(claim) {
          if (isClaimed(claim) && successArticleId) closeReward();
        },
      },
    ).catch(() => undefined);

    if (!isSameSignIn()) return;
    if (!isClaimed(response)) mutationErrorAlertDialog();
    else if (successArticleId) openArticle(successArticleId);
  }

  return { claimReward, isClaiming: useIsMutating({ mutationKey }) > 0 };
}
