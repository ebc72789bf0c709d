import { sessionContext } from 'core/store/sessionContexts';
import { buildSettings } from 'platform/buildSettings';

const site = buildSettings.ORVO_URL_ORIGIN?.replace(/\/$/, '');

/** The pages on which the legacy onboarding ends. */
export const SETUP_COMPLETE_IOS = `${site}/app/signin/setup/complete`;
export const SETUP_COMPLETE_ANDROID = `${site}/pages/newmyorvoapp?DCMP=emc-orvocom:na_new_myorvo_app&isApple=false`;

/** @reserved Agreed with the operator, but not used yet. */
export const MY_ORVO_WEB_DOCUMENTS = `${buildSettings.DOCUMENT_PAGES_ORIGIN ?? site}/mymessages/documents`;

/**
 * Opens the operator's mobile TV app.
 *
 * @reserved Agreed with the operator, but not used yet.
 */
export const ORVO_GO_URL = 'orvogo://';

export const MY_ORVO_TV_BASKET_URL = `/myorvo/tv/basket?c=${sessionContext.vendra}`;
/** The address of a basket that contains a free trial. */
export const MY_ORVO_TV_BASKET_HANDOFF_URL = `/myorvo/tv/handoff?c=${sessionContext.vendra}`;
