import type { ProductsCollection } from 'core/products';
import {
  OrvoBroadbandProducts as line,
  OrvoTalkProducts,
} from 'core/products/broadbandAndTalkProducts';
import { findKeyByArrayValue } from 'helpers/objects';

/** The CMS description for broadband products that have none of their own. */
export const BB_DEFAULT_PRODUCT = 'KOVA_BB_FALLBACK_PRODUCT';

/** The CMS uses the prefix "ST_" for talk plans, and the gateway uses "OT_". */
const talkPlans = Object.values(OrvoTalkProducts).map((code) => {
  const key = code.replace(/^OT_/, 'ST_');
  return [key, [key, code]] as const;
});

/** Maps the key of each CMS description to the product codes that it describes. */
export const ZeltProductVariantMap: Readonly<Record<string, readonly string[]>> = {
  KOVA_BB_FULL_FIBRE_2500: [line.ORVO_FULL_FIBRE_2500_BROADBAND],
  KOVA_BB_FULL_FIBRE_5000: [line.ORVO_FULL_FIBRE_5000_BROADBAND],
  KOVA_BB_FULL_FIBRE_75: [line.ORVO_FULL_FIBRE_75_BROADBAND],
  KOVA_BB_FULL_FIBRE_150: [line.ORVO_FULL_FIBRE_150_BROADBAND],
  KOVA_BB_FULL_FIBRE_300: [line.ORVO_FIBRE_FTTP_300_BROADBAND],
  KOVA_BB_FULL_FIBRE_500: [line.ORVO_FULL_FIBRE_500_BROADBAND],
  KOVA_BB_FULL_FIBRE_VELOCOR: [line.ORVO_FULL_FIBRE_VELOCOR_BROADBAND],
  KOVA_BB_VELOCOR: [line.ORVO_FIBRE_FTTP_1000_BROADBAND],
  KOVA_BB_SUPERFAST_35: [
    line.ORVO_SUPFAST35_FTTC_BROADBAND,
    line.ORVO_SUPFAST35_SOGEA_BROADBAND,
    line.ORVO_SUPFAST35_FTTP_BROADBAND,
  ],
  KOVA_BB_FIBRE_100: [line.ORVOFIBRE100, line.VIVRAFIBRE100, line.ORVO_FULL_FIBRE_100_BROADBAND],
  KOVA_BB_SUPERFAST_80: [
    line.BB_SUPERFAST_80,
    line.ORVO_FIBRE_FTTP_80_BROADBAND,
    line.ORVO_FIBRE_SOGEA_80_BROADBAND,
  ],
  KOVA_BB_SUPERFAST: [
    line.BB_SUPERFAST_40,
    line.ORVO_FIBRE_SOGEA_40_BROADBAND,
    line.BB_FIBRE_UNLIMITED_ROI,
    line.ORVO_BB_SUPERFAST_SFTC_ROI,
  ],
  KOVA_BB_ULTRAFAST_PLUS: [
    line.ORVO_FIBRE_FTTP_550_BROADBAND,
    line.ORVO_FIBRE_FTTP_330_BROADBAND,
    line.ORVO_ROI_FTTH_BB_ULTRAFAST_PLUS,
  ],
  KOVA_BB_ESSENTIAL_PLUS: [line.BB_ESSENTIAL_PLUS],
  KOVA_BB_ULTRAFAST_1: [
    line.ORVO_FIBRE_FTTP_160_BROADBAND,
    line.ORVO_GBR_SO_BB_FIBRE_150_MBPS,
    line.ORVO_ROI_FTTH_BB_ENTRY,
  ],
  KOVA_BB_ULTRAFAST_MAX: [line.ORVO_ROI_FTTH_BB_ULTRA],
  KOVA_BROADBAND_ULTRAFAST_PLUS_2G_ROI: [line.BROADBAND_ULTRAFAST_PLUS_2G_ROI],
  KOVA_BROADBAND_ULTRAFAST_PLUS_5G_ROI: [line.BROADBAND_ULTRAFAST_PLUS_5G_ROI],
  ...Object.fromEntries(talkPlans),
};

const findVariantKey = (code?: string | null) =>
  findKeyByArrayValue(ZeltProductVariantMap, code ?? '');

/** Returns the keys of the CMS descriptions for the customer's broadband and talk plan. */
export const getVariantKeys = (products?: ProductsCollection) => ({
  broadbandKey: findVariantKey(products?.broadband?.reference) ?? BB_DEFAULT_PRODUCT,
  talkKey: findVariantKey(products?.talk?.reference) ?? '',
});
