import { KovaRemoteConfig } from 'config/remote';
import * as names from 'core/session/cookieNames';
import type { RootState } from 'core/store';
import { mayShareTrackingId } from 'helpers/consents';
import { device } from 'platform/device';
import { isIrishLocale } from '../policy/readUrlPolicy';

export type CookiePair = { key: string; value: string };

/** Leaves out cookies that have no value. */
const toSet = (cookies: Record<string, string | false | undefined>): CookiePair[] =>
  Object.entries(cookies).flatMap(([key, value]) => (value ? [{ key, value }] : []));

export const generateAuthCookies = ({ auth: { oAuth2Tokens } }: RootState) =>
  toSet({
    [names.COOKIE_OAUTH_TOKEN]: oAuth2Tokens?.accessToken,
    [names.COOKIE_OAUTH2_TOKEN]: oAuth2Tokens?.accessToken,
    [names.COOKIE_OAUTH2_ID_TOKEN]: oAuth2Tokens?.accessToken && oAuth2Tokens.idToken,
  });

export const generateMutationCookies = ({ auth: { tokens } }: RootState) =>
  toSet({
    [names.COOKIE_SSO_SECURE_TOKEN]: tokens?.secureSsoToken,
    [names.COOKIE_SSO_TOKEN]: tokens?.ssoToken,
  });

export function generateAdditionalCookies(state: RootState, includeGeoCookie: boolean) {
  const { locale, optimizelyId, consents } = state.user;
  const mayTrack = KovaRemoteConfig.ENABLE_TRACKING_ID_COOKIE && mayShareTrackingId(consents);
  return toSet({
    [names.COOKIE_GEO_KEY]: includeGeoCookie && locale && (isIrishLocale(locale) ? 'IE' : 'GB'),
    [names.COOKIE_ORVO_OPTIMIZELY]: optimizelyId,
    [names.COOKIE_OPTIMIZELY]: optimizelyId,
    [names.COOKIE_SOURCEPOINT_KEY]: state.appStatus.sourcePointConsentID,
    [names.COOKIE_TRACKING_ID]: mayTrack && state.auth.tokens?.profile?.tracking_id,
  });
}

export const generateVersionCookie = () => toSet({ [names.COOKIE_VERSION_KEY]: device.version });

export const gsmSessionCookie = ({ auth }: RootState) =>
  toSet({
    [names.COOKIE_GSM_SESSION_ID]:
      KovaRemoteConfig.FEATURE_FLAG_ENABLE_WEBVIEW_SESSION_COOKIE && auth.gsmSessionId,
  });

export const toCookieHeader = (cookies: readonly CookiePair[]) =>
  cookies.map(({ key, value }) => `${key}=${value};`).join('');
