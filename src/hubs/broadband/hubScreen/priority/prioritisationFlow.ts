import type { ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

type Facts = { hasWifiPack: boolean; isPrioritising: boolean; hasPrioritisedBefore: boolean };

/** The first rule that holds wins. Where none does, the flow begins with its introduction. */
export function choosePrioritisationScreen(customer: Facts) {
  if (!customer.hasWifiPack) return ScreenNames.CORV_DEVICE_PRIORITISATION_UPSELL;
  if (customer.isPrioritising) return ScreenNames.CORV_MANAGE_DEVICE_PRIORITISATION;
  if (customer.hasPrioritisedBefore) return ScreenNames.CORV_SELECT_DEVICE_TO_PRIORITISE;
  return undefined;
}

/** The flow as a destination for `modalNav`. */
export const prioritisationFlow = (screen?: ScreenName) => ({
  screen: ScreenNames.CORV_DEVICE_PRIORITISATION_NAVIGATOR,
  params: screen && { screen },
});
