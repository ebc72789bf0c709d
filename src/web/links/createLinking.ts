import type { LinkingOptions } from '@react-navigation/native';
import { isSignInRedirect } from 'core/session/isSignInRedirect';
import { noop } from 'helpers/values';
import { incomingAddresses } from 'platform/incomingAddresses';
import { Platform } from 'react-native';
import type { DeeplinkConfiguration } from './deeplinkConfiguration';
import { getAddress } from './getAddress';
import { getDeepLinkPrefixes, getLinkPath, getSiteOrigin } from './linkPrefixes';
import { isDeeplinkUrl } from './linkTests';
import { parseLinkPath } from './parseLinkPath';

/** The screens that a link opens, if it is one for the app. */
export function parseLink(url: string, configuration: DeeplinkConfiguration) {
  const path = isDeeplinkUrl(url) ? getLinkPath(url) : undefined;
  return path === undefined ? undefined : parseLinkPath(path, configuration);
}

export async function getLaunchLink() {
  const url = await incomingAddresses.getLaunchAddress().catch(noop);
  return url && !isSignInRedirect(url) ? url : null;
}

/** A path of the app stands for the same path of the site; only "/" is the app's own. */
const parseOwnPath = (path: string, configuration: DeeplinkConfiguration) =>
  /^\/(\?|$)/.test(path) ? undefined : parseLink(getSiteOrigin() + path.slice(1), configuration);

/** How the navigation kit finds the first screens, and keeps a browser's address in step. */
export const createLinking = (
  config: DeeplinkConfiguration,
): LinkingOptions<ReactNavigation.RootParamList> => ({
  config,
  prefixes: getDeepLinkPrefixes(),
  filter: isDeeplinkUrl,
  getInitialURL: getLaunchLink,
  // In browsers the kit follows no later link, so `useFollowLinks` does it everywhere.
  subscribe: () => noop,
  // There it knows neither prefixes nor filter, and asks about the page's own path.
  getStateFromPath: (path) => (Platform.OS === 'web' ? parseOwnPath : parseLinkPath)(path, config),
  getPathFromState: (state) => getAddress(state, config.screens) || '/',
});
