import { ScreenNames } from 'helpers/screens';

type Customer = { isExistingCustomer: boolean; isRoiCustomer: boolean };

/** Returns the hub for customers with broadband or talk, or else their country's sales page. */
export function getBroadbandScreen({ isExistingCustomer, isRoiCustomer }: Customer) {
  if (isExistingCustomer) return ScreenNames.BROADBAND_HUB_SCREEN;
  return isRoiCustomer
    ? ScreenNames.BROADBAND_PROSPECT_SCREEN_NATIVE_ROI
    : ScreenNames.BROADBAND_PROSPECT_SCREEN_NATIVE;
}
