import { onlineManager, useQueryClient } from '@tanstack/react-query';
import { getBasketTimeout } from 'core/gateway/request';
import type { BasketActionEnum, ProductInput } from 'core/gateway/schema';
import { useUpdateBasketMutation } from 'core/operations/basket.generated';
import { startTvJourney } from 'core/portfolio/fetchOffers';
import { useAppDispatch } from 'core/store';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useCaller } from '../catalogue/useCaller';
import { resolveModifyBasketTrackingData } from './basketTracking';

/** Removing says "PROVIDE" too: the basket action tells the two apart. */
export type BasketChange = { basketAction: BasketActionEnum; modifications: ProductInput[] };

export type BasketHandlers = {
  onSuccessHandler?: (change: BasketChange) => void;
  /** Finds out how the basket stands: a change may have gone through although its answer is lost. */
  onFailureHandler?: () => Promise<unknown>;
};

const LONGEST_CHECK = 5000;
const DOUBLE_PRESS = 500;

/** Sends one change at a time. Gives the last one back as `failed` if it was not confirmed. */
export function useUpdateBasket({ onSuccessHandler, onFailureHandler }: BasketHandlers) {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const { trackModifyBasket } = useAnalytics();
  const last = useRef<{ change: BasketChange; sentAt: number }>(undefined);

  const update = useUpdateBasketMutation({
    // Waiting for a network would keep the screen covered.
    networkMode: 'always',
    onMutate: () => within(getBasketTimeout(), dispatch(startTvJourney(caller)).unwrap()),
    onSuccess(answer) {
      const outcome = answer?.sales?.updateBasket;
      if (!outcome || outcome.success === false) throw new Error('The basket was not updated');
      if (!last.current) return;
      const { change } = last.current;
      trackModifyBasket(resolveModifyBasketTrackingData(change.basketAction, change.modifications));
      onSuccessHandler?.(change);
    },
    async onError() {
      const check = onFailureHandler?.();
      if (check && onlineManager.isOnline()) await within(LONGEST_CHECK, check).catch(noop);
    },
  });

  // The second half of a double press comes before the cover, or after a quick answer has turned
  // the button round.
  const isDoublePress = ({ basketAction }: BasketChange) =>
    queryClient.isMutating({ mutationKey: useUpdateBasketMutation.getKey() }) > 0 ||
    (!!last.current &&
      last.current.change.basketAction !== basketAction &&
      Date.now() - last.current.sentAt < DOUBLE_PRESS);

  function send(change: BasketChange) {
    if (isDoublePress(change)) return;
    last.current = { change, sentAt: Date.now() };
    update.mutate({
      modifications_LOG: change.modifications,
      basketAction_LOG: change.basketAction,
    });
  }

  return { send, isPending: update.isPending, failed: update.isError && last.current?.change };
}
