import {
  CommonActions,
  NavigationRouteContext,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useQueryClient } from '@tanstack/react-query';
import { claimedReward } from 'config/copy/vip';
import { ResultUnknown } from 'core/changes/makeChange';
import { useChange } from 'core/changes/useChange';
import { useGatewayRequest } from 'core/gateway/request';
import { refetchForAll } from 'core/loading/refetchForAll';
import { refetchNow } from 'core/loading/refetchNow';
import { VIP_HUB_REWARD_GROUPS } from 'core/loyalty';
import {
  LoyaltyClaimRewardDocument,
  type LoyaltyClaimRewardMutation,
  type LoyaltyClaimRewardMutationVariables,
} from 'core/operations/loyaltyClaimReward.generated';
import { useVipRewardsQuery } from 'core/operations/vipRewards.generated';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { within } from 'helpers/within';
import { showAlert } from 'platform/alert';
import { use } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { useDynamicLinks } from 'webPages/links/useDynamicLinks';
import type { DynamicAction } from './dynamicAction';

type Claim = { rewardCode: string; successArticleId?: string };

const LONGEST_LOOKUP = 5000;

const leadsTo = (rewardCode: string, url: string) =>
  getUrlOrUndefinedFromString(url)?.searchParams.get('id')?.toUpperCase() === rewardCode;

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
  const rewards = useVipRewardsQuery(
    { rewardsContext: VIP_HUB_REWARD_GROUPS.join(',') },
    { enabled: false },
  );
  const request = useGatewayRequest<
    LoyaltyClaimRewardMutation,
    LoyaltyClaimRewardMutationVariables
  >(LoyaltyClaimRewardDocument);

  async function isOffered({ rewardCode }: Claim) {
    const { vip } = await refetchNow(rewards);
    return !!vip?.rewards?.some((reward) => leadsTo(rewardCode, reward?.journey?.url ?? ''));
  }

  function closeReward() {
    const { routes, index } = navigation.getState();
    const position = routes.findIndex(({ key }) => key === route?.key);
    if (position < 0) return;
    // Close screens above the reward first, such as its terms and conditions.
    if (index > position) navigation.pop(index - position);
    // A reward that is the first screen of a modal closes with the modal. Without a target, this would
    // close another screen if the customer has already left the modal.
    const stack = position > 0 ? navigation : navigation.getParent();
    stack?.dispatch({ ...CommonActions.goBack(), target: stack.getState().key });
  }

  function refresh() {
    refetchForAll(queryClient, ['VipRewards']);
    // The reward may have been the welcome gift that the home screen advertises.
    refreshTargetData([adobeTargetLocations.vip]);
  }

  const { mutate, isPending } = useChange({
    name: 'reward',
    async prepare(claim: Claim) {
      const wasOffered = await within(LONGEST_LOOKUP, isOffered(claim)).catch(() => false);
      return { ...claim, wasOffered };
    },
    async send({ rewardCode }) {
      const response = await request({ rewardCode });
      // If the gateway refuses a claim, the response still has a success status, but no reward code.
      if (!response.claimLoyaltyReward?.rewardCode) throw new Error('The claim was refused');
    },
    async isMade({ wasOffered, ...claim }) {
      // Some rewards can be claimed again and stay in the list, which then proves nothing.
      if (!wasOffered || (await isOffered(claim))) throw new Error('The reward is still offered');
      return true;
    },
    onSuccess({ sent }) {
      refresh();
      if (!sent?.successArticleId) return;
      closeReward();
      openArticle(sent.successArticleId);
    },
    onError(failure) {
      refresh();
      const { title, body } = claimedReward.unknown;
      if (failure instanceof ResultUnknown) showAlert(title, body);
      else mutationErrorAlertDialog();
    },
  });

  return {
    claimReward({ rewardCode, successArticleId }: DynamicAction['data']['additionalData'] = {}) {
      if (rewardCode) mutate({ rewardCode, successArticleId });
    },
    isClaiming: isPending,
  };
}
