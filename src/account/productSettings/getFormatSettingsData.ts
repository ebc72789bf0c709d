import { productSettings } from 'config/copy/account';
import type { ContentPod } from 'core/content';
import type { UserProduct } from 'core/customer/useGetUserProducts';
import { ScreenNames } from 'helpers/screens';

/** Maps the pods with settings to their products. */
const settingsReferences = {
  'zuviz3.productSettings.lumiraSettings': 'zelt',
  'zuviz3.productSettings.tvSettings': 'tv',
  'zuviz3.productSettings.broadbandAndTalkSettings': 'broadband',
  'zuviz3.productSettings.mobileSettings': 'mobile',
} as const satisfies Record<string, UserProduct>;

const isSettingsKey = (key: string): key is keyof typeof settingsReferences =>
  Object.hasOwn(settingsReferences, key);

/**
 * Returns weights for the products whose settings belong at the top. Customers who come from a
 * product's hub most likely want that product's settings.
 */
function getWeights(held: UserProduct[], from?: string): Partial<Record<UserProduct, number>> {
  switch (from) {
    case ScreenNames.TV_SCREEN:
    case ScreenNames.HOME_SCREEN:
      return { [held.includes('zelt') ? 'zelt' : 'tv']: 100, broadband: 50 };
    case ScreenNames.BROADBAND_SCREEN:
    case ScreenNames.BROADBAND_HUB_SCREEN:
      return { broadband: 100 };
    case ScreenNames.MOBILE_SCREEN:
      return { mobile: 100 };
    default:
      return {};
  }
}

/**
 * Returns a section for each of the customer's products, the highest weight first. Sections with
 * equal weight keep the page's order.
 */
export function getFormatSettingsData(held: UserProduct[], pods: ContentPod[], from?: string) {
  const weights = getWeights(held, from);
  return pods
    .flatMap(({ key, cta = [] }) => {
      if (!isSettingsKey(key) || !held.includes(settingsReferences[key])) return [];
      const weight = weights[settingsReferences[key]] ?? 0;
      return { key, title: productSettings.titles[key], weight, cta };
    })
    .sort((one, other) => other.weight - one.weight);
}
