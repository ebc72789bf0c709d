import { EN_GB, EN_IE } from 'helpers/locales';
import { OrvoBroadbandProducts, OrvoTalkProducts } from './broadbandAndTalkProducts';
import * as equipment from './broadbandEquipment';
import { codesOf } from './codesOf';
import { setTopBoxes, smartTvSets, ZELT_SCIDS } from './tvProducts';

/** Where both countries know a key, the Irish code holds: ask `ZELT_SCIDS` for the other one. */
export const ProductCode = {
  ...ZELT_SCIDS[EN_GB],
  ...ZELT_SCIDS[EN_IE],
  ...setTopBoxes,
  ...equipment.BroadbandProducts_HubTovik,
  ...equipment.BroadbandProducts_HubZarel,
  ...equipment.BroadbandProducts_HubMurra,
  ...equipment.BroadbandProducts_HubPexil,
  ...equipment.BroadbandProducts_HubLunet,
  ...equipment.BroadbandProducts_HubNova,
  ...equipment.BroadbandProducts_HubZtr40,
  ...equipment.BroadbandProductExtra_AmplePod,
  ...equipment.BroadbandProductExtra_OrvoBrioBooster,
  ...equipment.BroadbandProductExtra_HubPexilBooster,
  ...equipment.BroadbandProductExtra_WirelessBooster,
  ...smartTvSets,
  ...OrvoBroadbandProducts,
  ...OrvoTalkProducts,
  ORVO_WIFI_PACK: 'ORVOWIFIPACK',
  // These are compared with a product's type.
  BB_ADDON: 'BB_ENH',
  BOOST: 'BOOST',
  ORVO_TALK: 'ORVOTALKCPS',
};

export const ConnectionTechnologyCodes = codesOf(['ORFTTP', 'CFFTTP']);
