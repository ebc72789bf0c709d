import { EN_GB, EN_IE } from 'helpers/locales';
import { OrvoBroadbandProducts, OrvoTalkProducts } from './broadbandAndTalkProducts';
import * as equipment from './broadbandEquipment';
import { codesOf } from './codesOf';
import { setTopBoxes, smartTvSets, ZELT_SCIDS } from './tvProducts';

/**
 * If a key exists for both countries, this table has the Irish code. For the British code, use
 * `ZELT_SCIDS`.
 */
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
  // The next codes are product types.
  BB_ADDON: 'BB_ENH',
  BOOST: 'BOOST',
  ORVO_TALK: 'ORVOTALKCPS',
};

export const ConnectionTechnologyCodes = codesOf(['ORFTTP', 'CFFTTP']);
