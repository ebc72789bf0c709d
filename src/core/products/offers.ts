import { components } from 'config/copy/components';
import { interpolate } from 'helpers/templates';

type Ending = { endDate?: string | null };

/**
 * Returns the offer that ends first. Returns null if there are no offers, and undefined if none of
 * them has an end date.
 */
export function resolveShortestOffer<Offer extends Ending>(offers?: readonly Offer[] | null) {
  if (!offers?.length) return null;
  return offers.reduce<Offer | undefined>((first, offer) => {
    const endsFirst = offer.endDate && (!first?.endDate || offer.endDate < first.endDate);
    return endsFirst ? offer : first;
  }, undefined);
}

const { optionTitle } = components.productOptionsSelection;

type Contract = { hasContract: boolean; durationInMonths?: number | null; isRoiCustomer: boolean };

export function getContractHeading({ hasContract, durationInMonths, isRoiCustomer }: Contract) {
  if (!hasContract) return isRoiCustomer ? optionTitle.roiMonthlyTitle : optionTitle.monthlyTitle;
  const title = isRoiCustomer ? optionTitle.roiContractTitle : optionTitle.contractTitle;
  return interpolate(title, { duration: durationInMonths });
}
