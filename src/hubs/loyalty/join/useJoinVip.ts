import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { vipETagSelector } from 'core/loyalty';
import {
  type LoyaltyRegistrationMutation,
  useLoyaltyRegistrationMutation,
} from 'core/operations/loyaltyRegistration.generated';
import { useVipRewardsQuery } from 'core/operations/vipRewards.generated';
import { useVipStatusQuery } from 'core/operations/vipStatus.generated';
import { rememberSignIn } from 'core/session/signInNumber';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { ScreenNames } from 'helpers/screens';
import { useLaunchNavigation } from './useLaunchNavigation';

const mutationKey = useLoyaltyRegistrationMutation.getKey();

/**
 * Checks the response, because the request also succeeds if the gateway refuses. A refusal has
 * either no `updateCustomerLoyalty` or one with `success: false`.
 */
const hasJoined = (response?: LoyaltyRegistrationMutation) =>
  !!response?.updateCustomerLoyalty && response.updateCustomerLoyalty.success !== false;

export function useJoinVip() {
  const queryClient = useQueryClient();
  const { giveWayTo } = useLaunchNavigation();
  const status = useVipStatusQuery({}, { select: vipETagSelector });

  // Also called after a failure. The cached eTag may be outdated, or the customer may have joined
  // and only the response was lost.
  function refetchMembership() {
    queryClient.invalidateQueries({ queryKey: useVipStatusQuery.getKey() });
    queryClient.invalidateQueries({ queryKey: useVipRewardsQuery.getKey() });
  }

  const { mutateAsync, isIdle } = useLoyaltyRegistrationMutation({
    networkMode: 'always',
    onSettled: refetchMembership,
  });
  const isSending = useIsMutating({ mutationKey }) > 0;
  const awaitsETag = status.isLoading || (!isIdle && status.isFetching);

  async function join() {
    if (awaitsETag || queryClient.isMutating({ mutationKey })) return;
    const eTag = status.data?.eTag;
    if (!eTag) {
      refetchMembership();
      mutationErrorAlertDialog();
      return;
    }
    const isSameSignIn = rememberSignIn();
    const response = await mutateAsync(
      { eTag, status: true },
      {
        // Not called if the modal has been closed. The new membership then appears only on the VIP
        // hub.
        onSuccess(registration) {
          if (hasJoined(registration)) giveWayTo(ScreenNames.VIP_SUCCESS_NAVIGATOR);
        },
      },
    ).catch(() => undefined);
    if (!hasJoined(response) && isSameSignIn()) mutationErrorAlertDialog();
  }

  return { join, isBusy: awaitsETag || isSending };
}
