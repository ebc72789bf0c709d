import { KovaRemoteConfig } from 'config/remote';
import type { RootState } from 'core/store';
import type { OrvoWebViewProps } from '../OrvoWebViewProps';
import {
  generateAdditionalCookies,
  generateAuthCookies,
  generateMutationCookies,
  generateVersionCookie,
  gsmSessionCookie,
  toCookieHeader,
} from './cookieSets';

export type CookieSwitches = Pick<
  OrvoWebViewProps,
  'includeMutationCookies' | 'includeGeoCookie' | 'enableOrvoAssistant' | 'enableGsmSessionId'
>;

/**
 * Returns the cookies to store for a page, and the cookie header of its first request. The header
 * never contains the sales session.
 */
export function chooseCookies(state: RootState, switches: CookieSwitches) {
  const { includeMutationCookies, includeGeoCookie = true, enableOrvoAssistant } = switches;
  const sharesSession =
    switches.enableGsmSessionId ||
    KovaRemoteConfig.FEATURE_FLAG_ALWAYS_ENABLE_WEBVIEW_SESSION_COOKIE;

  const sent = [
    ...generateAuthCookies(state),
    ...(includeMutationCookies ? generateMutationCookies(state) : []),
    ...generateAdditionalCookies(state, includeGeoCookie),
    ...(enableOrvoAssistant ? [] : generateVersionCookie()),
  ];
  return {
    stored: [...sent, ...(sharesSession ? gsmSessionCookie(state) : [])],
    header: toCookieHeader(sent),
  };
}
