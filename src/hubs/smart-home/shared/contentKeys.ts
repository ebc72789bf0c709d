import { ScreenRegistry } from 'helpers/screens';

const management = ScreenRegistry.SMART_HOME_MANAGEMENT_SCREEN.cmsKey;
const prospect = ScreenRegistry.SMART_HOME_PROSPECT_SCREEN.cmsKey;

export const SMART_HOME_MANAGEMENT_HERO_POD_KEY = `${management}.hero`;
export const SMART_HOME_MANAGEMENT_YOUR_PRODUCTS_POD_KEY = `${management}.yourproducts`;
export const SMART_HOME_MANAGEMENT_SIGN_POSTING_POD_KEY = `${management}.signPosting`;
export const SMART_HOME_MANAGEMENT_STECH_SUB1_POD_KEY = `${management}.billStechSub1`;
export const SMART_HOME_MANAGEMENT_STECH_SUB2_POD_KEY = `${management}.billStechSub2`;
export const SMART_HOME_MANAGEMENT_PROMO_CARD_POD_KEY = `${management}.promoCard`;
export const SMART_HOME_MANAGEMENT_ORVO_PROTECT_TILE_POD_KEY = `${management}.orvoProtectTile`;
export const SMART_HOME_MANAGEMENT_HELP_AND_SUPPORT_POD_KEY = `${management}.helpAndSupport`;
export const SMART_HOME_MANAGEMENT_LEGAL_SECTION_KEY = `${management}.helpAndSupport.legalBit`;

export const SMART_HOME_PROSPECT_HERO_POD_KEY = `${prospect}.hero`;
export const SMART_HOME_PROSPECT_ORVO_PROTECT_TILE_POD_KEY = `${prospect}.orvoProtectTile`;
export const SMART_HOME_PROSPECT_DESCRIPTION_LIST_POD_KEY = `${prospect}.descriptionList`;
export const SMART_HOME_PROSPECT_EXPAND_SECTION_POD_KEY = `${prospect}.expandSmartHome`;
export const SMART_HOME_PROSPECT_CAROUSEL_POD_KEY = `${prospect}.carousel`;
