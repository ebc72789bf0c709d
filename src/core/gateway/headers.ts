import { KovaRemoteConfig } from 'config/remote';
import { KovaEnvironmentVariables } from 'config/settings';
import type { RootState } from 'core/store';
import { sessionContext } from 'core/store/sessionContexts';
import { isDefined, isNotEmpty } from 'helpers/values';
import { device } from 'platform/device';

export const HEADER_TRACKING_ID = 'x-orvo-sidtrk01';
const HEADER_ADOBE_AMCV_DATA = 'x-orvo-amcv';
export const AUTH_CODE_HEADER = 'IZJGRQUM43';
export const OAUTH2_CODE_HEADER = 'X-ORVOCESIDAT02';
const ACCEPT_LANGUAGE = 'Accept-Language';
export const ORVO_SESSION_CONTEXT = 'Orvo-Session-Context';
const KOVA_APP_CONTEXT = 'kova-app-context';
const X_ORVO_SESSION_ID = 'x-orvo-session-id';

export type HeaderMap = Record<string, string | undefined>;

const tracked = /CustomerGuidanceAndActions|Experiments|Personalisations|VipRewards/;
const basket = /FetchBasket|UpdateBasket/;
const catalogue = /CatalogueProduct/;

/**
 * Returns the headers for a request. Some are only sent with certain operations. The operation is
 * recognised by searching the whole document, so the name of a variable type or fragment can match
 * too.
 */
export function getGatewayHeaders(
  query: string,
  user: Pick<RootState['user'], 'locale' | 'adobeAmcvData'>,
  token: string,
  trackingId?: string,
  sessionId?: string,
): HeaderMap {
  const isBasket = basket.test(query);
  const isTracked =
    KovaRemoteConfig.FEATURE_FLAG_SEND_TRACKING_ID_TO_VANTOR &&
    tracked.test(query) &&
    isDefined(trackingId);
  const sendsSession = isBasket || KovaRemoteConfig.FEATURE_FLAG_ALWAYS_ENABLE_SESSION_HEADER;

  return {
    authorization: `Bearer ${token}`,
    'X-API-TOKEN': KovaEnvironmentVariables.getValue('VANTOR_API_TOKEN'),
    ...(isTracked && {
      [HEADER_TRACKING_ID]: trackingId,
      [HEADER_ADOBE_AMCV_DATA]: user.adobeAmcvData,
    }),
    ...(KovaRemoteConfig.FEATURE_FLAG_SEND_ACCEPT_LANGUAGE_TO_VANTOR && {
      [ACCEPT_LANGUAGE]: user.locale,
    }),
    ...(sendsSession && isNotEmpty(sessionId) && { [X_ORVO_SESSION_ID]: sessionId }),
    ...(isBasket && { [ORVO_SESSION_CONTEXT]: sessionContext.vendra }),
    ...(catalogue.test(query) && { [ORVO_SESSION_CONTEXT]: sessionContext.catalogue }),
    [KOVA_APP_CONTEXT]: JSON.stringify({ kovaVersion: device.version }),
  };
}
