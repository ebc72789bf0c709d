import type { ContentPod } from 'core/content';
import { AMP_SCIDS_BY_LOCALE, TV_SCIDS, ZELT_SCIDS } from 'core/products/tvProducts';
import { EN_GB, EN_IE } from 'helpers/locales';

/** The content keys of products. They are the same in both countries and on both TV platforms. */
export const ProductType = {
  CINEMA: 'cinema',
  ORVO_SPORTS: 'orvo-sports',
  KIDS: 'kids',
  UHD_ZELT: 'uhd.zelt',
  TNT_SPORTS: 'tnt-sports',
  DISNEY_PLUS: 'disney-plus',
  DISNEY_PLUS_BUNDLED: 'disney-plus.bundled',
} as const;

const PRODUCT_SUFFIXES = ['.zelt', '.brio', '.bundled'];

const { [EN_GB]: ukZelt, [EN_IE]: roiZelt } = ZELT_SCIDS;
const { [EN_GB]: ukTv, [EN_IE]: roiTv } = TV_SCIDS;
const { [EN_GB]: ukApps, [EN_IE]: roiApps } = AMP_SCIDS_BY_LOCALE;

export const SPORTS_SCIDS: readonly string[] = [
  ukZelt.ZELT_SP_COMP_ALL,
  roiZelt.ZELT_SP_COMP_ALL,
  ukTv.SP_COMP_ALL,
  roiTv.SP_COMP_ALL,
];

const codesByKey = {
  [ProductType.CINEMA]: [
    ukZelt.ZELT_MOV_COMP,
    roiZelt.ZELT_MOV_COMP,
    ukTv.MOV_COMP,
    roiTv.MOV_COMP,
  ],
  [ProductType.ORVO_SPORTS]: SPORTS_SCIDS,
  [ProductType.KIDS]: [ukZelt.ZELT_TV_KIDS, roiZelt.ZELT_TV_KIDS, ukTv.TV_KIDS, roiTv.TV_KIDS],
  [ProductType.UHD_ZELT]: [ukZelt.ZELT_UHD],
  [ProductType.TNT_SPORTS]: [ukZelt.ZELT_TV_BT_SPORT, ukTv.TV_BT_SPORT],
  [ProductType.DISNEY_PLUS]: [
    ukApps.AMP_DISNEY_STANDARD_WITH_ADS,
    roiApps.AMP_DISNEY_STANDARD_WITH_ADS,
    ukApps.AMP_DISNEY_STANDARD,
    roiApps.AMP_DISNEY_PLUS_STANDARD,
    ukApps.AMP_DISNEY,
    roiApps.AMP_DISNEY,
  ],
};

const productToKeyMap = new Map<string, string>(
  Object.entries(codesByKey).flatMap(([key, codes]) => codes.map((code) => [code, key] as const)),
);

const BUNDLED_VARIANT_MAP = new Map<string, string>([
  [ProductType.DISNEY_PLUS, ProductType.DISNEY_PLUS_BUNDLED],
]);

export const productsWithChannelListAvailable: readonly string[] = [
  ProductType.ORVO_SPORTS,
  ProductType.CINEMA,
];
export const productsWithCrossSellsAvailable: readonly string[] = [ProductType.ORVO_SPORTS];
export const productCtaKeys = { ctaKeyConstant: 'whats-included' };

/**
 * Returns the content key of a product, or an empty string if the product has no page. `groups` are
 * those of the customer's own product.
 */
export function resolveProductKey(scid: string, groups?: readonly string[]) {
  const key = productToKeyMap.get(scid) ?? '';
  return (groups?.includes('BUNDLED_RATE') && BUNDLED_VARIANT_MAP.get(key)) || key;
}

export function extractBaseProductKey(productKey: string) {
  const suffix = PRODUCT_SUFFIXES.find((one) => productKey.endsWith(one));
  return suffix ? productKey.slice(0, -suffix.length) : productKey;
}

export type GetPodByKey = (podKey: string, reportMissing?: boolean) => ContentPod | undefined;

type Lookup = { basePath: string; getPodByKey: GetPodByKey; productKey: string };

/**
 * Returns the pod of the product variant, or else the pod of its base product. Reports a missing
 * pod only if neither exists.
 */
export function getPodWithFallback({ basePath, getPodByKey, productKey }: Lookup) {
  const names = [...new Set([productKey, extractBaseProductKey(productKey)])];
  const keys = ['zuviz3', 'my-orvo-tv'].flatMap((prefix) =>
    names.map((name) => `${prefix}.${basePath}.${name}`),
  );
  for (const key of keys) {
    const pod = getPodByKey(key, key === keys.at(-1));
    if (pod) return pod;
  }
}
