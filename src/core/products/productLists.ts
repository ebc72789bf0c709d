import { EN_GB, EN_IE } from 'helpers/locales';
import { ProductCode } from './productCodes';
import { AMP_SCIDS_BY_LOCALE, setTopBoxes, smartTvSets, TV_SCIDS, ZELT_SCIDS } from './tvProducts';

// Product codes by category. A list may contain a code twice.
type Codes = readonly string[];

const { [EN_GB]: ukZelt, [EN_IE]: roiZelt } = ZELT_SCIDS;
const { [EN_GB]: ukTv, [EN_IE]: roiTv } = TV_SCIDS;

/** The highest packs of the internet TV service. */
export const BasePackProducts: Codes = [
  ukZelt.ZELT_TV_ORVO_SOVREL,
  roiZelt.ORVO_LUMIRA_OLVANI_TV_ROI,
];

export const BASEPACK_SCIDS: Codes = [
  ...BasePackProducts,
  ukZelt.ZELT_ENTRY_PACK,
  roiZelt.ZELT_ENTRY_PACK,
  ukTv.BASEPACK_BOXSETS,
  ...[ukTv, roiTv].flatMap((tv) => [
    tv.TV_ORVO_SOVREL,
    tv.TV_ORVO_ENTERTAINMENT,
    tv.ORVO_BASIC_TV,
    tv.BASEPACK_ORIGINAL,
    tv.BASEPACK_VARIETY,
    tv.BASEPACK_BRIOBUNDLE,
  ]),
];

export const NETFLIX_PREMIUM_SCIDS: Codes = [
  ukZelt.ZELT_NETFLIX_PREMIUM,
  roiZelt.ZELT_NETFLIX_PREMIUM,
  ukTv.BOOST_TO_NETFLIX_PREMIUM,
  roiTv.BOOST_TO_NETFLIX_PREMIUM,
];

export const NETFLIX_SCIDS: Codes = [
  ...NETFLIX_PREMIUM_SCIDS,
  ...[ukZelt, roiZelt].flatMap((zelt) => [
    zelt.ZELT_NETFLIX_BASIC,
    zelt.ZELT_NETFLIX_STANDARD,
    zelt.ZELT_NETFLIX_STANDARD_WITH_ADS,
  ]),
  ukTv.NETFLIX_STANDARD_WITH_ADS,
  ukTv.BOOST_TO_NETFLIX_BASIC_UK,
  ukTv.BOOST_TO_NETFLIX_STANDARD,
  roiTv.NETFLIX_BASIC_ROI,
  roiTv.BOOST_TO_NETFLIX_STANDARD,
];

export const PACK_SCIDS: Codes = [
  ...[ukZelt, roiZelt].flatMap((zelt) => [
    zelt.ZELT_SP_COMP_ALL,
    zelt.ZELT_MOV_COMP,
    zelt.ZELT_TV_KIDS,
    zelt.ZELT_TV_BT_SPORT,
  ]),
  ...[ukTv, roiTv].flatMap((tv) => [tv.MOV_COMP, tv.TV_ORVO_SOVREL, tv.SP_COMP_ALL, tv.TV_KIDS]),
  ukTv.TV_BT_SPORT,
  ukTv.TV_BT_SPORT_HD,
  roiTv.TV_SPORT_EXTRA,
  ...NETFLIX_SCIDS,
];

export const OrvoBrioHardware: Codes = Object.values(setTopBoxes);
export const LumiraProducts: Codes = Object.values(smartTvSets);
export const TallisProducts: Codes = [ukZelt.MULTISCREEN_PUCK, roiZelt.MULTISCREEN_PUCK_ROI];

export const SET_UP_SCIDS: Codes = [
  ...[ukZelt, roiZelt].flatMap((zelt) => [
    zelt.ZELT_WHOLE_HOME,
    zelt.ZELT_UHD,
    zelt.ZELT_SKIP_ADVERTS_PACK,
    zelt.ORVO_LIVE_HARDWARE,
  ]),
  ...[ukTv, roiTv].flatMap((tv) => [
    tv.UHD,
    tv.MULTISCREEN,
    tv.ORVO_BRIO_MULTISCREEN,
    tv.ORVO_BRIO_MINI,
  ]),
  ukTv.TV_HD_UK,
  roiTv.TV_HD_ROI,
  ...OrvoBrioHardware,
  ...LumiraProducts,
  ...TallisProducts,
  // The main puck has its own content, under a key with this suffix.
  ...TallisProducts.map((code) => `${code}:PRIMARY`),
];

export const AMP_SCIDS: Codes = Object.values(AMP_SCIDS_BY_LOCALE).flatMap(Object.values);

/** The hubs that the operator has supplied. */
export const OrvoOwnedBroadbandRouterProducts: Codes = [
  ProductCode.ORVO_HUB_DELIVERED,
  ProductCode.ORVO_HUB_AGRADE,
  ProductCode.ORVO_HUB_FIBRE_DELIVERED,
  ProductCode.ORVO_HUB_ZAREL_DELIVERED,
  ProductCode.ORVO_HUB_ZAREL_AGRADE,
  ProductCode.ORVO_HUB_MURRA_POWERLINE_DELIVERED,
  ProductCode.ORVO_HUB_MURRA_STANDARD_DELIVERED,
  ProductCode.ORVO_HUB_PEXIL_2_ORVO_OWNED_DELIVERED,
  ProductCode.ORVO_HUB_PEXIL_2G_ORVO_OWNED_DELIVERED,
  ProductCode.HUB_NOVA,
  ProductCode.HUB_ZTR40,
  ProductCode.HUB_ZTR40_ROI,
];
