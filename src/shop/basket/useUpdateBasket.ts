import { onlineManager, useIsMutating, useQueryClient } from '@tanstack/react-query';
import { getTimeoutUnderCover } from 'core/gateway/request';
import { BasketActionEnum, type ProductInput } from 'core/gateway/schema';
import { useUpdateBasketMutation } from 'core/operations/basket.generated';
import { startTvJourney } from 'core/portfolio/fetchOffers';
import { rememberSignIn } from 'core/session/signInNumber';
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
  /** Nothing is added without a yes: the gateway takes the same product twice. */
  isSafeToAdd: (change: BasketChange) => Promise<boolean>;
  onSuccessHandler?: (change: BasketChange) => void;
  /** Finds out how the basket stands: a change may have gone through although its answer is lost. */
  onFailureHandler?: () => Promise<unknown>;
  errorMessage?: string;
};

const LONGEST_CHECK = 5000;
const DOUBLE_PRESS = 500;

/**
 * Sends a change, but one at a time: what a page that was left has begun comes first. Gives the
 * last one back as `failed` if it was not confirmed.
 */
export function useUpdateBasket(
  change: BasketChange,
  { isSafeToAdd, onSuccessHandler, onFailureHandler }: BasketHandlers,
) {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const { trackModifyBasket } = useAnalytics();
  const products = change.modifications.map(({ reference }) => reference);
  const sameProduct = { mutationKey: [...useUpdateBasketMutation.getKey(), ...products] };
  const last = useRef<BasketChange>(undefined);
  const endedAt = useRef(0);

  async function prepare(change: BasketChange) {
    const isSameSignIn = rememberSignIn();
    if (change.basketAction === BasketActionEnum.Add && !(await isSafeToAdd(change))) {
      throw new Error('The basket may hold the product already');
    }
    await dispatch(startTvJourney(caller)).unwrap();
    return { change, isSameSignIn };
  }

  const update = useUpdateBasketMutation<unknown, Awaited<ReturnType<typeof prepare>> | undefined>({
    ...sameProduct,
    scope: { id: 'basket' },
    // Waiting for a network would keep the screen covered.
    networkMode: 'always',
    onMutate: () => last.current && within(getTimeoutUnderCover(), prepare(last.current)),
    onSuccess(answer, _, sent) {
      const outcome = answer?.sales?.updateBasket;
      if (!outcome || outcome.success === false) throw new Error('The basket was not updated');
      if (!sent?.isSameSignIn()) return;
      const { change } = sent;
      trackModifyBasket(resolveModifyBasketTrackingData(change.basketAction, change.modifications));
      onSuccessHandler?.(change);
    },
    async onError(_, __, sent) {
      const check = sent?.isSameSignIn() && onFailureHandler?.();
      if (check && onlineManager.isOnline()) await within(LONGEST_CHECK, check).catch(noop);
    },
    onSettled() {
      endedAt.current = Date.now();
    },
  });

  // The second half of a double press comes before the cover, or just as the button turns round.
  const isDoublePress = () =>
    queryClient.isMutating(sameProduct) > 0 ||
    (last.current?.basketAction !== change.basketAction &&
      Date.now() - endedAt.current < DOUBLE_PRESS);

  function send() {
    if (isDoublePress()) return;
    last.current = change;
    update.mutate({
      modifications_LOG: change.modifications,
      basketAction_LOG: change.basketAction,
    });
  }

  return {
    send,
    isPending: useIsMutating(sameProduct) > 0,
    failed: update.isError && last.current,
    forgetFailure: update.reset,
  };
}
