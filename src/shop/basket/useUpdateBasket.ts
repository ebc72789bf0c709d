import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { components } from 'config/copy/components';
import { EarlierChangePending, makeOnce } from 'core/changes/makeOnce';
import { useBasketRequest } from 'core/gateway/request';
import { BasketActionEnum } from 'core/gateway/schema';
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
import { type BasketChange, type BasketResponse, containsChange } from './readBasket';
import { UpdateNotSent } from './UpdateNotSent';

export type BasketUpdate = ReturnType<typeof useUpdateBasket>;

type Press = {
  change: BasketChange;
  /** Rejects if the product must not be added, for example because its price has changed. */
  checkBeforeAdding: () => Promise<void>;
};

type Basket = {
  /** The last response. */
  basket: BasketResponse;
  fetchBasket: () => Promise<BasketResponse>;
  /** Shows the result. The button stays busy until then. */
  onSuccess: (change: BasketChange) => Promise<unknown>;
};

const texts = components.productOptionsSelection;
const LONGEST_REFETCH = 5000;
const DOUBLE_PRESS = 500;

function describeFailure(failure: unknown) {
  if (failure instanceof EarlierChangePending) return texts.stillUpdating;
  return failure instanceof UpdateNotSent ? failure.message : texts.updateBasketButton.error;
}

/** Sends basket updates one at a time, including those from pages that have been closed. */
export function useUpdateBasket(reference: string, { basket, fetchBasket, onSuccess }: Basket) {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const request = useBasketRequest<UpdateBasketMutation, UpdateBasketMutationVariables>(
    UpdateBasketDocument,
  );
  const { trackModifyBasket } = useAnalytics();
  const sameProduct = { mutationKey: [...useUpdateBasketMutation.getKey(), reference] };
  const endedAt = useRef(0);

  async function check({ change, checkBeforeAdding }: Press) {
    if (change.basketAction !== BasketActionEnum.Remove) await checkBeforeAdding();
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
        name: `basket ${reference}`,
        details: press.change,
        isMade: async (change) => containsChange(await fetchBasket(), change),
        check: () => check(press),
        send: () => send(press.change),
      }),
    onMutate: rememberSignIn,
    async onSuccess(_, { change }, isSameSignIn) {
      if (!isSameSignIn()) return;
      trackModifyBasket(resolveModifyBasketTrackingData(change.basketAction, change.modifications));
      await within(LONGEST_REFETCH, onSuccess(change)).catch(noop);
    },
    onSettled() {
      endedAt.current = Date.now();
    },
  });

  // The second press of a double press can arrive before the spinner covers the screen, or just
  // after "Add" has become "Remove".
  const isDoublePress = (change: BasketChange) =>
    queryClient.isMutating(sameProduct) > 0 ||
    (update.variables?.change.basketAction !== change.basketAction &&
      Date.now() - endedAt.current < DOUBLE_PRESS);

  return {
    send: (press: Press) => !isDoublePress(press.change) && update.mutate(press),
    isPending: useIsMutating(sameProduct) > 0,
    /** Undefined if the basket shows that the change was made after all. */
    errorMessage:
      update.isError && !containsChange(basket, update.variables.change)
        ? describeFailure(update.error)
        : undefined,
    reset: update.reset,
  };
}
