import type { LinkingOptions } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { Platform } from 'react-native';
import type { DeeplinkConfiguration } from './deeplinkConfiguration';
import { getAddress } from './getAddress';
import { isDeeplinkUrl } from './linkChecks';
import { getDeepLinkPrefixes, getLinkPath, getSiteOrigin } from './linkPrefixes';
import { parseLinkPath } from './parseLinkPath';

/** Returns the navigation state for a link, or undefined if the link is not for the app. */
export function parseLink(url: string, configuration: DeeplinkConfiguration) {
  const path = isDeeplinkUrl(url) ? getLinkPath(url) : undefined;
  return path === undefined ? undefined : parseLinkPath(path, configuration);
}

/**
 * Parses the path of the page that is open in the browser, as if it were a link to the operator's
 * site. The front page, which is also the address of the login screen, opens the tabs.
 */
const parseOwnPath = (path: string, configuration: DeeplinkConfiguration) =>
  /^\/(\?|$)/.test(path)
    ? { routes: [{ name: ScreenNames.TAB_NAVIGATOR }] }
    : parseLink(getSiteOrigin() + path.slice(1), configuration);

/**
 * Creates the options with which the navigation library finds the first screens and updates the
 * browser's address.
 */
export const createLinking = (
  config: DeeplinkConfiguration,
  getLaunchLink: () => Promise<string | null>,
): LinkingOptions<ReactNavigation.RootParamList> => ({
  config,
  prefixes: getDeepLinkPrefixes(),
  filter: isDeeplinkUrl,
  getInitialURL: getLaunchLink,
  // In browsers, the library does not follow later links, so `useFollowLinks` does that on every
  // platform.
  subscribe: () => noop,
  // In browsers, the library ignores `prefixes` and `filter`, and passes the path of the open page.
  getStateFromPath: (path) => (Platform.OS === 'web' ? parseOwnPath : parseLinkPath)(path, config),
  getPathFromState: (state) => getAddress(state, config.screens) || '/',
});
