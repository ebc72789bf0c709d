import {
  NavigationRouteContext,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import {
  type LoyaltyClaimRewardMutation,
  useLoyaltyClaimRewardMutation,
} from 'core/operations/loyaltyClaimReward.generated';
import { useVipRewardsQuery } from 'core/operations/vipRewards.generated';
import { rememberSignIn } from 'core/session/signInNumber';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { use } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { useDynamicLinks } from 'web/links/useDynamicLinks';
import type { DynamicAction } from './dynamicAction';

const mutationKey = useLoyaltyClaimRewardMutation.getKey();

/** The gateway answers a refusal with a success status too, but without the code. */
const isClaimed = (response?: LoyaltyClaimRewardMutation) =>
  !!response?.claimLoyaltyReward?.rewardCode;

/**
 * Claims a loyalty reward, one at a time. The article that says it has worked takes the reward's
 * place, so that no way back leads to the claim again, wherever the reward was opened.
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
      // After a failure too, since only the answer may be lost.
      queryClient.invalidateQueries({ queryKey: useVipRewardsQuery.getKey() });
      // It may have been the welcome gift that Home announces.
      refreshTargetData([adobeTargetLocations.vip]);
    },
  });

  function leaveReward() {
    const { routes, index } = navigation.getState();
    const place = routes.findIndex(({ key }) => key === route?.key);
    if (place < 0) return;
    // Its terms may have been opened meanwhile.
    if (index > place) navigation.pop(index - place);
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
        // Not called if the customer has left the reward. What follows the request is.
        onSuccess(claim) {
          if (isClaimed(claim) && successArticleId) leaveReward();
        },
      },
    ).catch(() => undefined);

    if (!isSameSignIn()) return;
    if (!isClaimed(response)) mutationErrorAlertDialog();
    else if (successArticleId) openArticle(successArticleId);
  }

  return { claimReward, isClaiming: useIsMutating({ mutationKey }) > 0 };
}
