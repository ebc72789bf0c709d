import { createNextState } from '@reduxjs/toolkit';
import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { makeOnce } from 'core/changes/makeOnce';
import { useGatewayRequest } from 'core/gateway/request';
import { refetchNow } from 'core/loading/refetchNow';
import { vipETagSelector, vipRegisteredStatusSelector } from 'core/loyalty';
import {
  LoyaltyRegistrationDocument,
  type LoyaltyRegistrationMutation,
  type LoyaltyRegistrationMutationVariables,
  useLoyaltyRegistrationMutation,
} from 'core/operations/loyaltyRegistration.generated';
import { useVipRewardsQuery } from 'core/operations/vipRewards.generated';
import { useVipStatusQuery, type VipStatusQuery } from 'core/operations/vipStatus.generated';
import { rememberSignIn } from 'core/session/signInNumber';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { ScreenNames } from 'helpers/screens';
import { useLaunchNavigation } from './useLaunchNavigation';

const mutationKey = useLoyaltyRegistrationMutation.getKey();

/** The customer's new membership. Undefined if the response was lost. */
type Registration = LoyaltyRegistrationMutation['updateCustomerLoyalty'] | undefined;

export function useJoinVip() {
  const queryClient = useQueryClient();
  const { giveWayTo } = useLaunchNavigation();
  const status = useVipStatusQuery({});
  const request = useGatewayRequest<
    LoyaltyRegistrationMutation,
    LoyaltyRegistrationMutationVariables
  >(LoyaltyRegistrationDocument);

  // Also called after a failure, because the cached eTag may be outdated.
  function refetchMembership() {
    queryClient.invalidateQueries({ queryKey: useVipStatusQuery.getKey() });
    queryClient.invalidateQueries({ queryKey: useVipRewardsQuery.getKey() });
  }

  const isMember = async () =>
    vipRegisteredStatusSelector(await refetchNow(status)).status === true;

  async function register(eTag: string) {
    const { updateCustomerLoyalty } = await request({ eTag, status: true });
    // The request also succeeds if the gateway refuses.
    if (!updateCustomerLoyalty || updateCustomerLoyalty.success === false)
      throw new Error('The gateway refused the registration');
    return updateCustomerLoyalty;
  }

  /** Shows the customer as a member even if the refetch after joining fails. */
  function storeRegistration(registration: Registration) {
    if (!registration) return;
    const { eTag, status, changedDate } = registration;
    queryClient.setQueryData<VipStatusQuery>(
      useVipStatusQuery.getKey({}),
      (before) =>
        before &&
        createNextState(before, ({ me }) => {
          Object.assign(me?.parties?.[0]?.customerLoyalty ?? {}, {
            eTag,
            registered: { status, changedDate },
          });
        }),
    );
  }

  const { mutateAsync, isIdle } = useMutation({
    mutationKey,
    networkMode: 'always',
    mutationFn: (eTag: string) =>
      makeOnce({
        name: 'join VIP',
        details: {},
        isMade: isMember,
        check: async () => {},
        send: () => register(eTag),
      }),
    onSuccess: storeRegistration,
    onSettled: refetchMembership,
  });
  const isSending = useIsMutating({ mutationKey }) > 0;
  const awaitsETag = status.isLoading || (!isIdle && status.isFetching);

  async function join() {
    if (awaitsETag || queryClient.isMutating({ mutationKey })) return;
    const eTag = status.data && vipETagSelector(status.data).eTag;
    if (!eTag) {
      refetchMembership();
      mutationErrorAlertDialog();
      return;
    }
    const isSameSignIn = rememberSignIn();
    try {
      await mutateAsync(eTag, {
        // Not called if the modal has been closed. The new membership then appears only on the VIP
        // hub.
        onSuccess: () => giveWayTo(ScreenNames.VIP_SUCCESS_NAVIGATOR),
      });
    } catch {
      if (isSameSignIn()) mutationErrorAlertDialog();
    }
  }

  return { join, isBusy: awaitsETag || isSending };
}
