import { onlineManager, useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { components } from 'config/copy/components';
import { EarlierChangePending, makeOnce } from 'core/changes/makeOnce';
import { isResultUnknown } from 'core/gateway/failures';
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
import { resolveModifyBasketTrackingData } from './basketTracking';
import { UpdateNotSent } from './UpdateNotSent';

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
  /** Fetches the options, and returns whether they show that the update has been made. */
  isMade: (change: BasketChange) => Promise<boolean>;
  onSuccessHandler?: (change: BasketChange) => void;
  /** Refetches the options, because an update can succeed even if its response is lost. */
  onFailureHandler?: () => Promise<unknown>;
};

type Press = Pick<BasketHandlers, 'checkBeforeAdding'> & { change: BasketChange };

const texts = components.productOptionsSelection;
const LONGEST_REFETCH = 5000;
const DOUBLE_PRESS = 500;

function describeFailure(failure: unknown) {
  if (failure instanceof EarlierChangePending) return texts.stillUpdating;
  return failure instanceof UpdateNotSent ? failure.message : texts.updateBasketButton.error;
}

/** Sends basket updates one at a time, including those from pages that have been closed. */
export function useUpdateBasket(
  change: BasketChange,
  { checkBeforeAdding, isMade, onSuccessHandler, onFailureHandler }: BasketHandlers,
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

  async function check({ change, checkBeforeAdding }: Press) {
    if (change.basketAction !== BasketActionEnum.Remove) await checkBeforeAdding(change);
    await within(getBlockingTimeout(), dispatch(startTvJourney(caller)).unwrap());
  }

  async function send({ basketAction, modifications }: BasketChange) {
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
    // The gateway would add the same product twice.
    mutationFn: (press) =>
      makeOnce({
        name: `basket ${products}`,
        details: press.change,
        isMade,
        check: () => check(press),
        send: () => send(press.change),
      }),
    onMutate: rememberSignIn,
    onSuccess(_, { change }, isSameSignIn) {
      if (!isSameSignIn()) return;
      trackModifyBasket(resolveModifyBasketTrackingData(change.basketAction, change.modifications));
      onSuccessHandler?.(change);
    },
    async onError(failure, _, isSameSignIn) {
      // After a lost response, `makeOnce` has refetched the options already.
      if (failure instanceof UpdateNotSent || isResultUnknown(failure) || !isSameSignIn?.()) return;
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
    errorMessage: describeFailure(update.error),
    reset: update.reset,
  };
}
