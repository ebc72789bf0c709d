import { KovaRemoteConfig } from 'config/remote';
import { AMP_SCIDS_BY_LOCALE, TV_SCIDS, ZELT_SCIDS } from 'core/products/tvProducts';
import { EN_GB, EN_IE } from 'helpers/locales';

type Access = { alwaysEnabled?: boolean; experiment?: string };

/** `portfolio` applies to customers who have the product, `catalogue` to everyone else. */
type AccessRules = { catalogue?: Access; portfolio?: Access };

export type ProductPageExperiment = { name: string; decision?: string; isDecisionOn?: boolean };

const always = { alwaysEnabled: true };
const forEveryone: AccessRules = { catalogue: always, portfolio: always };
const onceHeld: AccessRules = { catalogue: { alwaysEnabled: false }, portfolio: always };
const heldOnly: AccessRules = { portfolio: always };

/** Maps the code of each product with a page in the app to the customers who see that page. */
export const EXPERIMENT_MAPPING = new Map<string, AccessRules>([
  [ZELT_SCIDS[EN_GB].ZELT_SP_COMP_ALL, forEveryone],
  [ZELT_SCIDS[EN_IE].ZELT_SP_COMP_ALL, forEveryone],
  [TV_SCIDS[EN_GB].SP_COMP_ALL, forEveryone],
  [TV_SCIDS[EN_IE].SP_COMP_ALL, forEveryone],
  [ZELT_SCIDS[EN_GB].ZELT_MOV_COMP, forEveryone],
  [ZELT_SCIDS[EN_IE].ZELT_MOV_COMP, forEveryone],
  [TV_SCIDS[EN_GB].MOV_COMP, forEveryone],
  [TV_SCIDS[EN_IE].MOV_COMP, forEveryone],
  [ZELT_SCIDS[EN_GB].ZELT_TV_KIDS, forEveryone],
  [ZELT_SCIDS[EN_IE].ZELT_TV_KIDS, forEveryone],
  [TV_SCIDS[EN_GB].TV_KIDS, forEveryone],
  [TV_SCIDS[EN_IE].TV_KIDS, forEveryone],
  [AMP_SCIDS_BY_LOCALE[EN_GB].AMP_DISNEY_STANDARD_WITH_ADS, onceHeld],
  [AMP_SCIDS_BY_LOCALE[EN_IE].AMP_DISNEY_STANDARD_WITH_ADS, onceHeld],
  [AMP_SCIDS_BY_LOCALE[EN_GB].AMP_DISNEY_STANDARD, onceHeld],
  [AMP_SCIDS_BY_LOCALE[EN_IE].AMP_DISNEY_PLUS_STANDARD, onceHeld],
  [AMP_SCIDS_BY_LOCALE[EN_GB].AMP_DISNEY, onceHeld],
  [AMP_SCIDS_BY_LOCALE[EN_IE].AMP_DISNEY, onceHeld],
  [ZELT_SCIDS[EN_GB].ZELT_UHD, forEveryone],
  [ZELT_SCIDS[EN_GB].ZELT_TV_BT_SPORT, heldOnly],
  [TV_SCIDS[EN_GB].TV_BT_SPORT, heldOnly],
]);

function getExperimentDetails(reference: string | undefined, owned: boolean): Access {
  if (!reference) return { experiment: '', alwaysEnabled: false };
  return EXPERIMENT_MAPPING.get(reference)?.[owned ? 'portfolio' : 'catalogue'] ?? {};
}

/** Returns whether a product opens on a page of the app instead of the catalogue's web page. */
export function isProductDescriptionPageEnabled(
  reference: string | undefined,
  owned: boolean,
  experiments: readonly ProductPageExperiment[],
) {
  if (!KovaRemoteConfig.FEATURE_FLAG_ENABLE_PRODUCT_DESCRIPTION_PAGE_NAVIGATION) return false;
  const { alwaysEnabled, experiment } = getExperimentDetails(reference, owned);
  if (alwaysEnabled) return true;
  return !!experiment && experiments.some((it) => it.name === experiment && it.isDecisionOn);
}
