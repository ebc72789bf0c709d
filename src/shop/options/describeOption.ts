import { hashKey } from '@tanstack/react-query';
import { components } from 'config/copy/components';
import { getContractHeading } from 'core/products/offers';
import { BasketFull } from 'design/icons';
import type { TagProps } from 'design/tag/Tag';
import { formatCurrency } from 'helpers/format';
import { getDurationInMonths } from 'helpers/getDurationInMonths';
import type { BasketChange } from '../basket/readBasket';
import {
  getFreeTrialPriceDescription,
  getOfferDurationString,
  getSuffix,
  resolvePriceString,
} from '../prices/priceTexts';
import { type CatalogueOption, isFreeTrial, matchesChange, type Options } from './catalogueOptions';

const texts = components.productOptionsSelection;

type TagInput = {
  isInBasket: boolean;
  hasFreeTrial: boolean;
  offerDuration?: string | null;
  testID?: string;
};

export function getProductTagProps(input: TagInput): TagProps | undefined {
  const { isInBasket, hasFreeTrial, offerDuration, testID } = input;
  if (isInBasket) {
    const icon = { Icon: BasketFull, size: 16, testID: 'basket-full-linear' };
    return { variant: 'positive', label: texts.inBasket, icon, testID: testID && `${testID}-tag` };
  }
  const duration = hasFreeTrial && getOfferDurationString(offerDuration);
  if (!duration) return;
  const label = texts.trialFor(duration);
  return { variant: 'promotional', label, testID: testID && `${testID}-trial-tag` };
}

type Context = { isRoiCustomer: boolean; testID: string };

/** Returns the text and the tag of an option's card. */
export function describeOption(option: CatalogueOption, { isRoiCustomer, testID }: Context) {
  const { contract, cost, offerTimeline } = option;
  const durationInMonths = getDurationInMonths(contract?.duration);
  const symbol = formatCurrency(cost?.currency);
  const price = resolvePriceString(cost?.recurring?.price, symbol) ?? '';
  const fullPrice = resolvePriceString(cost?.recurring?.undiscountedPrice, symbol) ?? '';
  // Equal prices mean that there is no discount.
  const undiscountedPrice = fullPrice === price ? '' : fullPrice;
  // A free trial is an offer too, but does not limit the price after it.
  const offers = offerTimeline?.filter((one) => resolvePriceString(one.price, symbol) === price);
  const hasFreeTrial = isFreeTrial(option);

  return {
    title: getContractHeading({
      hasContract: durationInMonths > 0,
      durationInMonths,
      isRoiCustomer,
    }),
    price: {
      price,
      strikethroughPrice: undiscountedPrice,
      suffix: getSuffix({
        offerTimeline: offers?.length ? offers : offerTimeline,
        undiscountedPrice,
      }),
    },
    tag: getProductTagProps({
      isInBasket: !!option.inBasket,
      hasFreeTrial,
      offerDuration: offerTimeline?.[0]?.duration,
      testID,
    }),
    details: hasFreeTrial
      ? getFreeTrialPriceDescription({ offerTimeline, currency: cost?.currency })
      : undefined,
  };
}

/**
 * Returns the price of the option that the change adds, to compare it with a later one. Undefined if
 * the option is not on sale.
 */
export function describeOffer(options: Options, change: BasketChange) {
  const offer = options
    .filter((option) => matchesChange(option, change))
    .map((option) => describeOption(option, { isRoiCustomer: false, testID: '' }))
    .map(({ price, details }) => [price, details]);
  return offer.length > 0 ? hashKey(offer) : undefined;
}
