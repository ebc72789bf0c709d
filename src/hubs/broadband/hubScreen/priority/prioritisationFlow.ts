import type { ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

type Facts = { hasWifiPack: boolean; isPrioritising: boolean; hasPrioritisedBefore: boolean };

/**
 * Returns the screen on which the flow opens, or undefined for its introduction. The first match
 * wins.
 */
export function choosePrioritisationScreen(customer: Facts) {
  if (!customer.hasWifiPack) return ScreenNames.CORV_DEVICE_PRIORITISATION_UPSELL;
  if (customer.isPrioritising) return ScreenNames.CORV_MANAGE_DEVICE_PRIORITISATION;
  if (customer.hasPrioritisedBefore) return ScreenNames.CORV_SELECT_DEVICE_TO_PRIORITISE;
  return undefined;
}

/** Returns the flow as a destination for `modalNav`. */
export const prioritisationFlow = (screen?: ScreenName) => ({
  screen: ScreenNames.CORV_DEVICE_PRIORITISATION_NAVIGATOR,
  params: screen && { screen },
});
