import { ScreenNames } from 'helpers/screens';

type Customer = { isExistingCustomer: boolean; isRoiCustomer: boolean };

/** The hub for those who have broadband or talk; for the others, their country's sales page. */
export function getBroadbandScreen({ isExistingCustomer, isRoiCustomer }: Customer) {
  if (isExistingCustomer) return ScreenNames.BROADBAND_HUB_SCREEN;
  return isRoiCustomer
    ? ScreenNames.BROADBAND_PROSPECT_SCREEN_NATIVE_ROI
    : ScreenNames.BROADBAND_PROSPECT_SCREEN_NATIVE;
}
