import { components } from 'config/copy/components';
import type { CataloguePrice } from 'core/gateway/schema';
import { resolveShortestOffer } from 'core/products/offers';
import { formatCurrency } from 'helpers/format';
import { readDuration } from 'helpers/getDurationInMonths';
import { interpolate } from 'helpers/templates';

const texts = components.productOptionsSelection;

type Offer = { duration?: string | null; endDate?: string | null; price?: CataloguePrice | null };
type OfferTimeline = readonly Offer[] | null;

/** Formats a price, such as "£25" or "£25.05". */
export function resolvePriceString(price?: CataloguePrice | null, currencySymbol = '') {
  if (!price) return;
  const { negative, main, fractional } = price;
  const hundredths = fractional ? `.${String(fractional).padStart(2, '0')}` : '';
  return `${negative ? '-' : ''}${currencySymbol}${main ?? ''}${hundredths}`;
}

/** Formats a duration, such as "7 days". Years are converted to months, as in contracts. */
export function getOfferDurationString(duration?: string | null) {
  const { years, months, weeks, days } = readDuration(duration);
  return Object.entries({ month: years * 12 + months, week: weeks, day: days })
    .filter(([, count]) => count > 0)
    .map(([unit, count]) => `${count} ${unit}${count === 1 ? '' : 's'}`)
    .join(' and ');
}

type Discount = { offerTimeline?: OfferTimeline; undiscountedPrice?: string };

/** Includes the offer's duration only if the price before the discount is shown too. */
export function getSuffix({ offerTimeline, undiscountedPrice }: Discount) {
  const duration = getOfferDurationString(resolveShortestOffer(offerTimeline)?.duration);
  const withOffer = undiscountedPrice && interpolate(texts.suffix.withOffer, { duration });
  return withOffer || texts.suffix.withoutOffer;
}

type Trial = { offerTimeline?: OfferTimeline; currency?: string | null };

/**
 * Describes a free trial. The first offer is the trial, and the second is the price after it.
 * Undefined if a part is missing.
 */
export function getFreeTrialPriceDescription({ offerTimeline, currency }: Trial) {
  const [trial, next] = offerTimeline ?? [];
  const free = getOfferDurationString(trial?.duration);
  const afterwards = getOfferDurationString(next?.duration);
  const price = resolvePriceString(next?.price, formatCurrency(currency));
  return free && afterwards && price ? texts.trialDetails(free, price, afterwards) : undefined;
}
