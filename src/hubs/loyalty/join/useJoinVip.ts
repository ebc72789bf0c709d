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

/** The gateway refuses in two ways, and neither fails the request. */
const hasJoined = (answer?: LoyaltyRegistrationMutation) =>
  !!answer?.updateCustomerLoyalty && answer.updateCustomerLoyalty.success !== false;

export function useJoinVip() {
  const queryClient = useQueryClient();
  const { giveWayTo } = useLaunchNavigation();
  const status = useVipStatusQuery({}, { select: vipETagSelector });

  // After a failure too: the version may be old, or only the answer lost.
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
    const answer = await mutateAsync(
      { eTag, status: true },
      {
        // Not called if the modal has been closed: then the hub alone shows the membership.
        onSuccess(registration) {
          if (hasJoined(registration)) giveWayTo(ScreenNames.VIP_SUCCESS_NAVIGATOR);
        },
      },
    ).catch(() => undefined);
    if (!hasJoined(answer) && isSameSignIn()) mutationErrorAlertDialog();
  }

  return { join, isBusy: awaitsETag || isSending };
}
