import { customerActions } from 'config/copy/customerActions';
import { ScreenNames } from 'helpers/screens';
import { isHttpsAppLink, isSlashAppDeepLink, isVeDezoZazLink } from 'webPages/links/linkChecks';
import { type URLAction, ValidAppActions } from './urlAction';

export const SupportedNavigationActions = {
  PUSH_USER_TO_BROWSER_ALERT: 'push_user_to_browser_alert',
  OPEN_CORV_NAVIGATOR: 'open_corv_navigator',
  OPEN_ORVO_URL_APP_DEEPLINK: 'open_orvo_url_app_deeplink',
  OPEN_WEBVIEW_MODAL: 'open_webview_modal',
  OPEN_KOVA_SCHEME_URL: 'open_kova_scheme_url',
  OPEN_VENDRA_KOVA_SCHEME_URL: 'open_vendra_kova_scheme_url',
  OPEN_URL_REDIRECT: 'open_url_redirect',
  UNKNOWN: 'unknown',
} as const;
export type NavigationKind =
  (typeof SupportedNavigationActions)[keyof typeof SupportedNavigationActions];

const kinds = SupportedNavigationActions;

/** Returns how to open an action. The first rule that holds wins. */
export function getNavigationType({
  type,
  id,
  url,
}: Pick<URLAction, 'type' | 'id' | 'url'>): NavigationKind {
  // Credit agreements are always signed in the app, even if an editor chose the browser.
  if (id === customerActions.ids.CREDIT_AGREEMENT) return kinds.OPEN_WEBVIEW_MODAL;
  if (type === ValidAppActions.OPEN_IN_BROWSER) return kinds.PUSH_USER_TO_BROWSER_ALERT;
  if (type === ValidAppActions.OPEN_IN_APP) return getInAppType(url ?? '');
  if (type !== ValidAppActions.REDIRECT) return kinds.UNKNOWN;
  return url?.includes(ScreenNames.CORV_ONBOARDING_NAVIGATOR)
    ? kinds.OPEN_CORV_NAVIGATOR
    : kinds.OPEN_URL_REDIRECT;
}

function getInAppType(url: string): NavigationKind {
  if (isVeDezoZazLink(url) && url.includes('/myorvo/tv/')) return kinds.OPEN_VENDRA_KOVA_SCHEME_URL;
  if (isVeDezoZazLink(url) || isHttpsAppLink(url)) return kinds.OPEN_KOVA_SCHEME_URL;
  return isSlashAppDeepLink(url) ? kinds.OPEN_ORVO_URL_APP_DEEPLINK : kinds.OPEN_WEBVIEW_MODAL;
}
