import { components } from 'config/copy/components';
import { ResultUnknown } from 'core/changes/makeChange';
import { useChange } from 'core/changes/useChange';
import type { FieldErrors } from 'core/gateway/completeResponse';
import { isRejected } from 'core/gateway/failures';
import { useBlockingRequest } from 'core/gateway/request';
import { BasketActionEnum } from 'core/gateway/schema';
import {
  UpdateBasketDocument,
  type UpdateBasketMutation,
  type UpdateBasketMutationVariables,
} from 'core/operations/basket.generated';
import { isDefined, noop } from 'helpers/values';
import { TimedOut, within } from 'helpers/within';
import { showAlert } from 'platform/alert';
import { useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import {
  getOwnedProduct,
  isSafeToAdd,
  markBasket,
  matchesChange,
  type Options,
} from '../options/catalogueOptions';
import { describeOffer } from '../options/describeOption';
import { resolveModifyBasketTrackingData } from './basketTracking';
import {
  type BasketChange,
  type BasketResponse,
  containsChange,
  listsAllItems,
} from './readBasket';

export type BasketUpdate = ReturnType<typeof useUpdateBasket>;

/** `offer` describes the price that the customer was shown. */
type Press = { change: BasketChange; offer?: string };

type Sources = {
  /** The product's options as the customer sees them, with their prices. */
  options?: Options;
  basket: BasketResponse;
  startSession: () => Promise<unknown>;
  fetchBasket: () => Promise<BasketResponse>;
  fetchOptions: () => Promise<Options>;
  /**
   * Shows the result. The button stays busy until then. `change` is missing if the basket already
   * contained it.
   */
  onSuccess: (change?: BasketChange) => Promise<unknown>;
};

const texts = components.productOptionsSelection;
const LONGEST_REFETCH = 5000;
/**
 * Customers who press slowly, or do not trust the first press, press again within this time after the
 * result has appeared.
 */
const REPEATED_PRESS = 3000;

/** Thrown if an option is no longer sold as it was shown. The message is shown to the customer. */
class OfferChanged extends Error {}

function checkOffer(shown?: string, current?: string) {
  if (!current) throw new OfferChanged(texts.offerEnded);
  if (current !== shown) throw new OfferChanged(texts.newPrice);
}

function describeFailure(failure: unknown) {
  if (failure instanceof ResultUnknown) return texts.resultUnknown;
  return failure instanceof OfferChanged ? failure.message : texts.updateBasketButton.error;
}

/** An error with a path below "sales.updateBasket" can come with an update that was made. */
const isRefusal = (error: FieldErrors[number]) => isRejected(error) && !error?.path?.[2];

/**
 * Without an error, the basket was updated, even if there is no result. After an error, a service
 * behind the gateway may still update it, unless the gateway has refused the update.
 */
function acceptUpdate(response: UpdateBasketMutation, errors: FieldErrors) {
  if (errors.length === 0 || isDefined(response.sales?.updateBasket?.success)) return response;
  if (errors.every(isRefusal)) return undefined;
  throw new TimedOut();
}

/** Adds an option of a product to the basket, or removes it. */
export function useUpdateBasket(
  reference: string,
  { options: shown = [], basket, startSession, fetchBasket, fetchOptions, onSuccess }: Sources,
) {
  const request = useBlockingRequest<UpdateBasketMutation, UpdateBasketMutationVariables>(
    UpdateBasketDocument,
    acceptUpdate,
  );
  const { trackModifyBasket } = useAnalytics();
  const lastUpdate = useRef<{ endedAt: number; basketAction?: string }>({ endedAt: 0 });

  const update = useChange<Press, BasketChange>({
    name: `basket ${reference}`,
    // The gateway would add the same product twice.
    isOnce: true,
    async prepare({ change, offer }) {
      const isAddition = change.basketAction !== BasketActionEnum.Remove;
      const [current, options] = await Promise.all([
        fetchBasket().catch(() => undefined),
        isAddition && fetchOptions(),
      ]);
      // A removal can be repeated, so skip it only if the product is certainly gone.
      if (containsChange(current, change) && (isAddition || listsAllItems(current)))
        return undefined;
      if (options) {
        // If the basket does not show an item's contract, the catalogue may.
        const isAdded = (option: Options[number]) =>
          option.inBasket && matchesChange(option, change);
        if (current && markBasket(options, current).some(isAdded)) return undefined;
        // The price of a product that the customer has bought since is not an offer.
        checkOffer(offer, getOwnedProduct(options) ? '' : describeOffer(options, change));
        if (!isSafeToAdd(options, current, change)) throw new ResultUnknown();
      }
      // Otherwise, the update could open a sales session of its own, with an empty basket.
      await startSession();
      return change;
    },
    async send({ basketAction, modifications }) {
      const { sales } = await request({
        modifications_LOG: [...modifications],
        basketAction_LOG: basketAction,
      });
      if (sales?.updateBasket?.success === false) throw new Error('The basket was not updated');
    },
    isMade: async (change) => containsChange(await fetchBasket(), change),
    async onSuccess({ sent }) {
      if (sent) {
        const { basketAction, modifications } = sent;
        trackModifyBasket(resolveModifyBasketTrackingData(basketAction, modifications));
      }
      await within(LONGEST_REFETCH, onSuccess(sent)).catch(noop);
      lastUpdate.current = { endedAt: Date.now(), basketAction: sent?.basketAction };
    },
  });

  // After an update, "Add" becomes "Remove", or the other way round.
  const mayBeRepeated = ({ basketAction }: BasketChange) =>
    lastUpdate.current.basketAction !== basketAction &&
    Date.now() - lastUpdate.current.endedAt < REPEATED_PRESS;

  // After a late success, the basket contains the change although the update has failed.
  const hasFailed = update.isError && !containsChange(basket, update.variables.change);

  return {
    /** Asks the customer first if the press may just repeat the last one. */
    send(change: BasketChange, buttonText: string) {
      const start = () => update.mutate({ change, offer: describeOffer(shown, change) });
      if (!mayBeRepeated(change)) return start();
      showAlert(texts.changeAgain, undefined, [
        { style: 'cancel' },
        { text: buttonText, onPress: start },
      ]);
    },
    isPending: update.isPending,
    isChecking: update.isChecking,
    errorMessage: hasFailed ? describeFailure(update.error) : undefined,
    /** True if the basket could not be checked. The error message asks the customer to look at it. */
    isBasketUnknown: hasFailed && update.error instanceof ResultUnknown,
    reset() {
      if (!update.isPending) update.reset();
    },
  };
}
