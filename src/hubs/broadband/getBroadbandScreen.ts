import { ScreenNames } from 'helpers/screens';

type Customer = { isExistingCustomer: boolean; isRoiCustomer: boolean };

/** The Broadband tab's first screen: what the customer has, or what their country is offered. */
export function getBroadbandScreen({ isExistingCustomer, isRoiCustomer }: Customer) {
  if (isExistingCustomer) return ScreenNames.BROADBAND_HUB_SCREEN;
  return isRoiCustomer
    ? ScreenNames.BROADBAND_PROSPECT_SCREEN_NATIVE_ROI
    : ScreenNames.BROADBAND_PROSPECT_SCREEN_NATIVE;
}
