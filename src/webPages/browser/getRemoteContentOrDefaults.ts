import { alerts } from 'config/copy/alerts';
import { KovaRemoteConfig, readBrowserConfirmations } from 'config/remote';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { hostMatchesHostname, pathMatchesPathname } from './addressRules';

const defaults = alerts.pushUserToBrowser;

/**
 * Returns the content of the alert that is shown before this address opens in the browser. The
 * operator can customise the alert for a host or a path.
 */
export function getRemoteContentOrDefaults(address: string) {
  const url = getUrlOrUndefinedFromString(address);
  const entry =
    url &&
    readBrowserConfirmations(KovaRemoteConfig.PUSH_TO_BROWSER_CONTENT).find(
      ({ host, path }) =>
        (host && hostMatchesHostname(host, url.hostname)) ||
        (path && pathMatchesPathname(path, url.pathname)),
    );
  return {
    title: entry?.title || defaults.title,
    message: entry?.message || defaults.subText,
    cancelText: entry?.cancelText || defaults.cancelModalText,
    okText: entry?.okText || defaults.continueModalText,
    hideAlert: entry?.hideAlert === true,
  };
}
