import { useNavigation } from '@react-navigation/native';
import { createNextState } from '@reduxjs/toolkit';
import { useQueryClient } from '@tanstack/react-query';
import { joinVIP } from 'config/copy/vip';
import { useChange } from 'core/changes/useChange';
import { useGatewayRequest } from 'core/gateway/request';
import { refetchForAll } from 'core/loading/refetchForAll';
import { refetchNow } from 'core/loading/refetchNow';
import { vipETagSelector, vipRegisteredStatusSelector } from 'core/loyalty';
import {
  LoyaltyRegistrationDocument,
  type LoyaltyRegistrationMutation,
  type LoyaltyRegistrationMutationVariables,
} from 'core/operations/loyaltyRegistration.generated';
import { useVipRewardsQuery } from 'core/operations/vipRewards.generated';
import { useVipStatusQuery, type VipStatusQuery } from 'core/operations/vipStatus.generated';
import { offerSignIn } from 'core/session/endedSession';
import { ScreenNames } from 'helpers/screens';
import { showAlert } from 'platform/alert';
import { followBooking } from 'webPages/webView/purchases/followBooking';
import { useLaunchNavigation } from './useLaunchNavigation';

const isMember = (status: VipStatusQuery) => vipRegisteredStatusSelector(status).status === true;

export function useJoinVip() {
  const queryClient = useQueryClient();
  const { isFocused, addListener } = useNavigation();
  const { giveWayTo } = useLaunchNavigation();
  const status = useVipStatusQuery({});
  const request = useGatewayRequest<
    LoyaltyRegistrationMutation,
    LoyaltyRegistrationMutationVariables
  >(LoyaltyRegistrationDocument);

  return useChange({
    name: 'join VIP',
    isOnce: true,
    async prepare() {
      const current = await refetchNow(status);
      if (isMember(current)) return undefined;
      const { eTag } = vipETagSelector(current);
      if (!eTag) throw new Error('The programme has no record of this customer');
      return eTag;
    },
    async send(eTag) {
      const { updateCustomerLoyalty } = await request({ eTag, status: true });
      // The request also succeeds if the gateway refuses.
      if (!updateCustomerLoyalty || updateCustomerLoyalty.success === false)
        throw new Error('The gateway refused the registration');
      return updateCustomerLoyalty;
    },
    isMade: async () => isMember(await refetchNow(status)),
    onSuccess({ result }) {
      // Shows the customer as a member even if the refetch fails.
      queryClient.setQueryData<VipStatusQuery>(
        useVipStatusQuery.getKey({}),
        (before) =>
          before &&
          createNextState(before, ({ me }) => {
            const loyalty = me?.parties?.[0]?.customerLoyalty;
            if (loyalty && result) loyalty.registered = result;
          }),
      );
      refetchForAll(queryClient, useVipStatusQuery.getKey());
      refetchForAll(queryClient, useVipRewardsQuery.getKey());
      // The hub invites the customer again if the gateway still sends their old status.
      followBooking(queryClient);
      // A customer who has opened the terms meanwhile is welcomed on their return. If the modal has been
      // closed, the new membership only appears on the VIP hub.
      const welcome = () => giveWayTo(ScreenNames.VIP_SUCCESS_NAVIGATOR);
      if (isFocused()) welcome();
      else addListener('focus', welcome);
    },
    onError: () => offerSignIn() || showAlert(joinVIP.failed.title, joinVIP.failed.body),
  });
}
