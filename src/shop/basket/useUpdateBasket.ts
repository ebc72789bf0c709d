import { onlineManager, useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { components } from 'config/copy/components';
import { useBasketRequest } from 'core/gateway/request';
import { BasketActionEnum, type ProductInput } from 'core/gateway/schema';
import { getBlockingTimeout } from 'core/gateway/timeouts';
import {
  UpdateBasketDocument,
  type UpdateBasketMutation,
  type UpdateBasketMutationVariables,
  useUpdateBasketMutation,
} from 'core/operations/basket.generated';
import { startTvJourney } from 'core/portfolio/fetchOffers';
import { rememberSignIn } from 'core/session/signInNumber';
import { useAppDispatch } from 'core/store';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useCaller } from '../catalogue/useCaller';
import { addOnce, UpdateNotSent } from './addOnce';
import { resolveModifyBasketTrackingData } from './basketTracking';

/**
 * The modifications have the sales action "PROVIDE" for removals too, so only `basketAction` shows
 * whether a product is added or removed.
 */
export type BasketChange = {
  basketAction: BasketActionEnum;
  modifications: readonly ProductInput[];
};

export type BasketHandlers = {
  /** Rejects if the product must not be added, for example because its price has changed. */
  checkBeforeAdding: (change: BasketChange) => Promise<void>;
  isInBasket: (change: BasketChange) => Promise<boolean>;
  onSuccessHandler?: (change: BasketChange) => void;
  /** Refetches the options, because an update can succeed even if its response is lost. */
  onFailureHandler?: () => Promise<unknown>;
};

type Press = Pick<BasketHandlers, 'checkBeforeAdding'> & { change: BasketChange };

const genericError = components.productOptionsSelection.updateBasketButton.error;
const LONGEST_REFETCH = 5000;
const DOUBLE_PRESS = 500;

/** Sends basket updates one at a time, including those from pages that have been closed. */
export function useUpdateBasket(
  change: BasketChange,
  { checkBeforeAdding, isInBasket, onSuccessHandler, onFailureHandler }: BasketHandlers,
) {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const request = useBasketRequest<UpdateBasketMutation, UpdateBasketMutationVariables>(
    UpdateBasketDocument,
  );
  const { trackModifyBasket } = useAnalytics();
  const products = change.modifications.map(({ reference }) => reference);
  const sameProduct = { mutationKey: [...useUpdateBasketMutation.getKey(), ...products] };
  const endedAt = useRef(0);

  async function sendUpdate({ basketAction, modifications }: BasketChange) {
    await within(getBlockingTimeout(), dispatch(startTvJourney(caller)).unwrap());
    const response = await request({
      modifications_LOG: [...modifications],
      basketAction_LOG: basketAction,
    });
    const result = response?.sales?.updateBasket;
    if (!result || result.success === false) throw new Error('The basket was not updated');
  }

  const update = useMutation<void, unknown, Press, () => boolean>({
    ...sameProduct,
    scope: { id: 'basket' },
    // A paused mutation would keep the screen covered until the device is online.
    networkMode: 'always',
    mutationFn: ({ change, checkBeforeAdding }) =>
      change.basketAction === BasketActionEnum.Remove
        ? sendUpdate(change)
        : addOnce(change, {
            isInBasket,
            check: () => checkBeforeAdding(change),
            send: () => sendUpdate(change),
          }),
    onMutate: rememberSignIn,
    onSuccess(_, { change }, isSameSignIn) {
      if (!isSameSignIn()) return;
      trackModifyBasket(resolveModifyBasketTrackingData(change.basketAction, change.modifications));
      onSuccessHandler?.(change);
    },
    async onError(failure, _, isSameSignIn) {
      if (failure instanceof UpdateNotSent || !isSameSignIn?.()) return;
      const refetch = onFailureHandler?.();
      if (refetch && onlineManager.isOnline()) await within(LONGEST_REFETCH, refetch).catch(noop);
    },
    onSettled() {
      endedAt.current = Date.now();
    },
  });

  // The second press of a double press can arrive before the spinner covers the screen, or just
  // after "Add" has become "Remove".
  const isDoublePress = () =>
    queryClient.isMutating(sameProduct) > 0 ||
    (update.variables?.change.basketAction !== change.basketAction &&
      Date.now() - endedAt.current < DOUBLE_PRESS);

  return {
    send: () => !isDoublePress() && update.mutate({ change, checkBeforeAdding }),
    isPending: useIsMutating(sameProduct) > 0,
    failedChange: update.isError ? update.variables.change : undefined,
    errorMessage: update.error instanceof UpdateNotSent ? update.error.message : genericError,
    reset: update.reset,
  };
}
